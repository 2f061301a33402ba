/*
 * Turns chat messages into marked-up lines and keeps them in two lists, one over the battlefield
 * and one in the history window. AddMessage creates an item for each ChatLine, and the item
 * formats the line once, by its style and sender. GUIBattleChatLines limits the number of items by
 * dropping the oldest, and the list over the battlefield also removes them when their time is up.
 * Both rely on the items standing in order of arrival. The history hides the other list while it
 * is open and brings it back in Hide.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>One message as the lists get it. Its text may carry markup only if the game itself wrote it.</summary>
public sealed record ChatLine(int MessageId, ClientBattleSide Side, string Message, ChatStyle Style, int ReceiverId)
{
    /// <summary>
    /// Side 10 still counts as a player and side 11 as an observer. ObserverColorCode is the id of
    /// a text whose content goes into the colour tag, not a colour itself.
    /// </summary>
    private const int LastPlayerSide = 10, ObserverColorCode = 510007;

    public bool IsFromObserver => Side.Id > LastPlayerSide;

    /// <summary>
    /// The arms are tried in order, so the two observer cases must stand before the general one for
    /// Ob and ObSystem. An Ob line from side 12 gets the observer colour; one from side 3 gets that
    /// side's colour and, unless the viewer is watching, the name of its addressee. Message goes in
    /// as it is, while names are escaped.
    /// </summary>
    public string Format() => Style switch
    {
        ChatStyle.System => $"[FFFFFFFF]{Message}[-]",
        ChatStyle.ObSystem when IsFromObserver => Message,
        ChatStyle.Ob when IsFromObserver => Said(Texts.Get(ObserverColorCode), Side.Name, Message),
        ChatStyle.Ob or ChatStyle.ObSystem => Said(Hud.ColorCode(Side), Side.Name, Hud.IsWatching ? Message : Addressed()),
        ChatStyle.All => FriendOrFoe() + Said(Hud.ColorCode(Side), Side.Profile?.Name, Message),
        _ => Said(Hud.ColorCode(Side), Side.Profile?.Name, Message),
    };

    private static string Said(string color, string? name, string text) => FixedTexts.Format("[{0}]{1}：[-]{2}", color, TextMarkup.Escape(name ?? ""), text);

    private string Addressed() => $"[{Texts.Get(ObserverColorCode)}]@{TextMarkup.Escape(ClientBattleContext.GetObSide(ReceiverId, "").Name)} [-]{Message}";

    /// <summary>
    /// A side without an alliance gets no mark at all, rather than counting as a foe.
    /// </summary>
    private string FriendOrFoe() =>
        Side.Alliance is null ? "" : FixedTexts.Get(BattleEntityUtils.IsAllySide(Side) ? "[69f85e]【友】[-]" : "[ff3a1a]【敌】[-]");
}

public class GUIBattleChatPostMessage : SceneComponent
{
    [FromTemplate] private UILabel m_labelMessage = null!;
    [FromTemplate] private UISprite m_spriteStyle = null!;
    [FromTemplate] private UIButton m_button = null!;
    [FromTemplate] private SceneObject m_inputWindowPrefab = null!;

    public int MessageId { get; private set; }
    /// <summary>
    /// The Utils.GetMilliTicks value from which the list over the battlefield drops the item. The
    /// plain list stores 0 and doesn't look at it.
    /// </summary>
    public long DeathTime { get; private set; }

    public void Initiate(ChatLine line, long deathTime)
    {
        (MessageId, DeathTime) = (line.MessageId, deathTime);
        m_labelMessage.Text = line.Format();
        m_spriteStyle.SpriteName = line.Style switch
        {
            ChatStyle.System => "chat_style_1",
            ChatStyle.All => "chat_style_2",
            ChatStyle.Ob or ChatStyle.ObSystem => "chat_style_4",
            _ => "chat_style_3",
        };
        // Only players can answer, and only lines that came from an observer.
        m_button.SceneObject.SetActive(!Hud.IsWatching && line.IsFromObserver);
        m_button.Clicked = () =>
        {
            Hud.GUI2D.ChatObInputWindow = GUIBattleChatInputWindow.Provide(Hud.GUI2D.ChatObInputWindow, m_inputWindowPrefab);
            // The window also reports a chosen audience, which is ignored here: a reply goes out
            // as Ob to the observer who wrote the line.
            Hud.GUI2D.ChatObInputWindow.Show((text, _) => Reply(text, line.Side.Id), false);
        };
    }

    private static void Reply(string text, int observerId)
    {
        if (text == "")
            return;
        AICommandHelper.SendChatMessage(GUIBattleChatButtonSendText.WithoutBrackets(text), "", observerId, ChatStyle.Ob);
        Hud.Play(AudioFile.BattleGUI.ItemBattleChatSending);
    }
}

/// <summary>The latest lines of the chat in a table, the oldest first.</summary>
public class GUIBattleChatLines : SceneComponent
{
    [FromTemplate] private SceneObject m_itemPrefab = null!;
    [FromTemplate] private UITable m_table = null!;
    [FromTemplate] private int m_itemCountMax;

    protected readonly List<GUIBattleChatPostMessage> m_items = [];

    protected virtual long DeathTime => 0;

    public void AddMessage(ChatLine line)
    {
        // Own lines make no noise, except when watching or up to ResumptionTick. The list must
        // also be visible: as the open history hides the list over the battlefield, a message
        // doesn't sound from both.
        if (SceneObject.ActiveInHierarchy
            && (line.Side != Hud.OwnSide || Hud.IsWatching || ClientBattleContext.CurrentTick <= ClientBattleContext.ResumptionTick))
        {
            Hud.Play(AudioFile.BattleGUI.ItemBattleChatIncoming);
            VyrVibro.NotifyWarning();
        }
        // Makes room before adding, so the count doesn't pass the limit. m_itemCountMax must be at
        // least 1, because the first item is read as soon as the limit is reached.
        if (m_items.Count >= m_itemCountMax)
            RemoveMessage(m_items[0].MessageId);
        SceneObject item = LoomTools.AddChild(m_table.SceneObject, m_itemPrefab)!;
        item.Name = $"item_{line.MessageId:0000}";
        item.SetActive(true);
        m_items.Add(item.GetComponent<GUIBattleChatPostMessage>()!);
        m_items[^1].Initiate(line, DeathTime);
        m_table.RepositionNext = true;
    }

    public void RemoveMessage(int messageId)
    {
        int index = m_items.FindIndex(item => item.MessageId == messageId);
        // An unknown id is normal: the marker manager asks for removal after its own lifetime,
        // when the line may have expired or been pushed out already.
        if (index < 0)
            return;
        SceneObject.Destroy(m_items[index].SceneObject);
        m_items.RemoveAt(index);
        m_table.RepositionNext = true;
    }

    public void Reposition() => m_table.Reposition();
}

/// <summary>The lines over the battlefield, each for a while.</summary>
public class GUIBattleChatPostReconstructor : GUIBattleChatLines
{
    /// <summary>In milliseconds.</summary>
    [FromTemplate] private int m_messageLifetime;

    /// <summary>
    /// Evaluated as each message is added: with a lifetime of 5000, a line added at 20000 goes at
    /// 25000.
    /// </summary>
    protected override long DeathTime => Utils.GetMilliTicks() + m_messageLifetime;

    protected override void OnUpdate()
    {
        // All items get the same lifetime, so the oldest is the first to expire and looking at the
        // head is enough.
        while (m_items.Count > 0 && m_items[0].DeathTime <= Utils.GetMilliTicks())
            RemoveMessage(m_items[0].MessageId);
    }
}

/// <summary>What has been said; while it is open it takes the place of the lines over the battlefield.</summary>
public class GUIBattleChatHistory : GUIBattleChatPopup
{
    [FromTemplate] private GUIBattleChatLines m_lines = null!;
    [FromTemplate] private UIScrollView m_scrollView = null!;

    public void AddMessage(ChatLine line)
    {
        // Lines are added while the window is closed too, so the history is up to date when it
        // opens.
        m_lines.AddMessage(line);
        if (SceneObject.ActiveInHierarchy)
            ShowLatest();
    }

    public void Show()
    {
        Open();
        Hud.GUI2D.ChatPostReconstructor.SceneObject.SetActive(false);
        ShowLatest();
    }

    public override void Hide()
    {
        base.Hide();
        Hud.GUI2D.ChatPostReconstructor.SceneObject.SetActive(true);
    }

    private void ShowLatest()
    {
        // Lays out the table at once instead of waiting for RepositionNext, so that the scroll to
        // the end takes in the newest line.
        m_lines.Reposition();
        m_scrollView.SetDragAmount(1, 1);
    }
}
