using com.stonecrow.vyr.entities.uw;
using com.stonecrow.vyr.messages.uw;

namespace LocalServer;

/// <summary>The windows that the server composes from titles, texts and buttons, and the badge that leads to the first of them.</summary>
internal static class UniversalWindows
{
    private const int Pairs = UWActionToUW.UW_ID_2x2_HINT, News = UWActionToUW.UW_ID_NEWS, Contest = 11001;
    private const int Width = 640, Height = 400, Margin = 36, TitleSize = 24, TextSize = 20;

    /// <summary>For the home page. Its numbers stay the same for everybody, so each client keeps them.</summary>
    public static List<UniversalTab> Tabs =>
    [
        new() { tId = 1, Action = new UWActionToUW { wId = News }, Icon = "ic_announce", Url = [], ShowEffect = true, NoDate = true, IconType = UniversalTab.ICON_TYPE_HINT },
    ];

    public static void Register(Requests requests) => requests.Take<UniversalWindowRequest>((player, request) =>
    {
        if (request.Action is UWActionToUW { wId: not UWActionToUW.UW_ID_CLAN_ANNOUNCEMENT } action)
            player.Send(new UniversalWindowMessage { Window = Compose(action.wId) });
    });

    private static UniversalWindow Compose(int id) => id switch
    {
        Pairs => Create(id, "{#43200}", "{#43201}", Close),
        News => Create(id, "{#43202}", "{#43203}", Close, ("{#43204}", new UWActionToUW { wId = Contest })),
        Contest => Create(id, "{#43205}", "{#43206}", Close, ("{#43207}", new UWActionInGame { Location = "battle;cooperative" })),
        _ => Create(id, "{#43208}", "{#43209}", Close),
    };

    private static (string Text, UWAction Action) Close => ("{#43210}", new UWActionClose());

    /// <summary>The last button is the main one, and stands on the right.</summary>
    private static UniversalWindow Create(int id, string title, string text, params (string Text, UWAction Action)[] buttons) => new()
    {
        wId = id,
        Width = Width,
        Height = Height,
        CloseByTapBeside = true,
        Background = new() { hAlign = UniversalWindow.ALIGN_CENTER, vAlign = UniversalWindow.ALIGN_CENTER },
        Elements =
        [
            CreateLabel("[b]" + title, Height / 2 - Margin, TitleSize),
            CreateLabel(text, Height / 2 - Margin - 2 * TitleSize, TextSize),
            .. buttons.Select((button, index) => new UWEButton
            {
                X = (2 * index + 1 - buttons.Length) * 108,
                Y = -Height / 2 + 2 * Margin,
                Width = 200,
                Height = 52,
                Depth = 1,
                Text = button.Text,
                bType = index == buttons.Length - 1 ? UWEButton.TYPE_OK : UWEButton.TYPE_TEXT_BLUE,
                Action = button.Action,
                Pause = button.Action is UWActionToUW,
            }),
        ],
    };

    private static UWELabel CreateLabel(string text, int y, int size) => new()
    {
        X = -Width / 2 + Margin,
        Y = y,
        Width = Width - 2 * Margin,
        Depth = 1,
        Font = (sbyte)size,
        Pivot = UWEText.PIVOT_TOP_LEFT,
        TextAlign = UniversalWindow.ALIGN_LEFT,
        Text = text,
    };
}
