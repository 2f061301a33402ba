/*
 * Answers clients that ask for a window: Register takes the requests, Compose picks title, text
 * and buttons by the window's id, and Create or CreateNews lays them out. A button can carry the
 * id of a further window, as the news do for the contest, and a request with that id runs through
 * Compose again. Positions count from the window's centre with y growing upwards, so both layouts
 * work from half the width and height.
 */
using System.IO;
using com.stonecrow.vyr.entities.uw;
using com.stonecrow.vyr.messages.uw;

namespace LocalServer;

/// <summary>The windows that the server composes from titles, texts and buttons, and the badge that leads to the first of them.</summary>
internal sealed class UniversalWindows(World world)
{
    private const int Pairs = UWActionToUW.UW_ID_2x2_HINT, News = UWActionToUW.UW_ID_NEWS, Contest = 11001;
    private const int Width = 640, Height = 400, Margin = 36, TitleSize = 24, TextSize = 20;
    /// <summary>
    /// Create sets buttons ButtonWidth + Gap = 216 apart around the middle: one at 0, two at -108
    /// and 108, three at -216, 0 and 216. Three take 632 of the 640 that Width offers, so a fourth
    /// would stick out.
    /// </summary>
    private const int ButtonWidth = 200, ButtonHeight = 52, Gap = 16;

    /// <summary>The picture of the news fills their window's right side.</summary>
    private const string NewsPicture = "mode_pairs.jpg";
    /// <summary>
    /// The news window is 320 + 584 = 904 wide. Its column begins at -452 and has its middle at
    /// -452 + 160 = -292, which is -PictureWidth / 2, where CreateNews puts the buttons. They climb
    /// from -188 in steps of 68.
    /// </summary>
    private const int PictureWidth = 584, PictureHeight = 520, Column = 320;

    /// <summary>For the home page. Its numbers stay the same for everybody, so each client keeps them.</summary>
    public static List<UniversalTab> Tabs =>
    [
        new() { tId = 1, Action = new UWActionToUW { wId = News }, Icon = "ic_announce", Url = [], ShowEffect = true, NoDate = true, IconType = UniversalTab.ICON_TYPE_HINT },
    ];

    private static (string Text, UWAction Action) Close => ("{#43210}", new UWActionClose());

    public void Register(Requests requests)
    {
        // Read once and kept for all replies: a missing file fails here, not at a client's
        // request.
        byte[] picture = File.ReadAllBytes(Path.Combine(world.Content.Folder, "pictures", NewsPicture));
        requests.Page("/" + NewsPicture, _ => HttpReply.File(picture));
        requests.Take<UniversalWindowRequest>((player, request) =>
        {
            // Other kinds of action, and the clan announcement, get no window from here.
            if (request.Action is UWActionToUW { wId: not UWActionToUW.UW_ID_CLAN_ANNOUNCEMENT } action)
                player.Send(new UniversalWindowMessage { Window = Compose(action.wId) });
        });
    }

    /// <summary>
    /// An id without an arm of its own still gets a window, which bears the id that was asked for.
    /// </summary>
    private UniversalWindow Compose(int id) => id switch
    {
        Pairs => Create(id, "{#43200}", "{#43201}", Close),
        News => CreateNews("{#43202}", "{#43203}", Close, ("{#43204}", new UWActionToUW { wId = Contest })),
        Contest => Create(id, "{#43205}", "{#43206}", Close, ("{#43207}", new UWActionInGame { Location = "battle;cooperative" })),
        _ => Create(id, "{#43208}", "{#43209}", Close),
    };

    /// <summary>The last button is the main one, and stands on the right.</summary>
    private static UniversalWindow Create(int id, string title, string text, params (string Text, UWAction Action)[] buttons) => new()
    {
        wId = id,
        Width = Width,
        Height = Height,
        CloseByTapBeside = true,
        Background = new(),
        Elements =
        [
            .. CreateTexts(title, text, Width, Height, Width),
            .. buttons.Select((button, index) => CreateButton(
                button, (2 * index + 1 - buttons.Length) * (ButtonWidth + Gap) / 2, -Height / 2 + 2 * Margin, isMain: index == buttons.Length - 1)),
        ],
    };

    /// <summary>With a picture, which leaves a column for the words; the last button stands on top.</summary>
    private UniversalWindow CreateNews(string title, string text, params (string Text, UWAction Action)[] buttons) => new()
    {
        wId = News,
        Width = Column + PictureWidth,
        Height = PictureHeight,
        CloseByTapBeside = true,
        Background = new()
        {
            hAlign = UniversalWindow.ALIGN_RIGHT, vAlign = UniversalWindow.ALIGN_CENTER, Url = [new Uri(world.Address, NewsPicture).AbsoluteUri],
        },
        Elements =
        [
            .. CreateTexts(title, text, Column + PictureWidth, PictureHeight, Column),
            .. buttons.Select((button, index) => CreateButton(
                button, -PictureWidth / 2, -PictureHeight / 2 + 2 * Margin + index * (ButtonHeight + Gap), isMain: index == buttons.Length - 1)),
        ],
    };

    /// <summary>
    /// The text starts two title sizes below the title: at a height of 400 they stand at 164 and
    /// 116.
    /// </summary>
    private static UWElement[] CreateTexts(string title, string text, int width, int height, int column) =>
    [
        CreateLabel("[b]" + title, width, height / 2 - Margin, column, TitleSize),
        CreateLabel(text, width, height / 2 - Margin - 2 * TitleSize, column, TextSize),
    ];

    /// <summary>
    /// Pause is set just for buttons that lead to another window, not for closing or going into the
    /// game.
    /// </summary>
    private static UWEButton CreateButton((string Text, UWAction Action) button, int x, int y, bool isMain) => new()
    {
        X = x,
        Y = y,
        Width = ButtonWidth,
        Height = ButtonHeight,
        Depth = 1,
        Text = button.Text,
        bType = isMain ? UWEButton.TYPE_OK : UWEButton.TYPE_TEXT_BLUE,
        Action = button.Action,
        Pause = button.Action is UWActionToUW,
    };

    /// <summary>
    /// The pivot makes X and Y the upper left corner, so longer texts grow downwards. The margin is
    /// taken off on both sides of the column: 568 remain of 640, 248 of 320.
    /// </summary>
    private static UWELabel CreateLabel(string text, int width, int y, int column, int size) => new()
    {
        X = -width / 2 + Margin,
        Y = y,
        Width = column - 2 * Margin,
        Depth = 1,
        Font = (sbyte)size,
        Pivot = UWEText.PIVOT_TOP_LEFT,
        TextAlign = UniversalWindow.ALIGN_LEFT,
        Text = text,
    };
}
