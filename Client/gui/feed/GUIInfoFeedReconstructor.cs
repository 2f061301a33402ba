/*
 * Keeps the visible lines in m_items, the newest at index 0 and the oldest at the end. The
 * AddMessage overloads and AddMessageFmt all lead to the one with a counter id, which refuses the
 * line or creates it, makes room and lays out the column. OnUpdate retires lines from the end of
 * the list, and when none is left it restarts the names and carries out a move back up that
 * AttemptToMoveUp has asked for.
 */
namespace com.stonecrow.vyr.gui;

/// <summary>A column of short notices, the newest on top. Too many would cover what they tell of.</summary>
public class GUIInfoFeedReconstructor : SceneComponent
{
    /// <summary>The counter id of lines that are never refused.</summary>
    public const int Uncounted = -1;

    /// <summary>
    /// Names count down from item_fffff to item_ffffe and on, so newer lines sort before older ones
    /// by name.
    /// </summary>
    private const int StartMessageId = 0xfffff;
    private const int MostOfAKind = 3;
    private const int LineGap = 16;

    private readonly List<GUIInfoFeedMessage> m_items = new(8);
    [FromTemplate] private SceneObject m_itemTemplate = null!;
    [FromTemplate] private int m_mostLines = 2;
    private int m_nextMessageId = StartMessageId;
    private bool m_tryToMoveUp;

    public bool IsSuppress { get; set; }

    public void AddMessage(int stringId, InfoFeedIconNames icon, InfoFeedIconColors color, GUIInfoFeedOptions options = GUIInfoFeedOptions.None) =>
        AddMessage(stringId, icon, color, null, options);

    /// <summary>
    /// Texts without an id share counter 0, so they count as one kind whatever they say.
    /// </summary>
    public void AddMessage(string message, InfoFeedIconNames icon, InfoFeedIconColors color, GUIInfoFeedOptions options = GUIInfoFeedOptions.None) =>
        AddMessage(message, icon, color, null, 0, options);

    public void AddMessage(
        int stringId, InfoFeedIconNames icon, InfoFeedIconColors color, FeedbackNotificator? notificator,
        GUIInfoFeedOptions options = GUIInfoFeedOptions.None) =>
        AddMessage(Texts.Get(stringId), icon, color, notificator, stringId, options);

    public void AddMessageFmt(int stringId, InfoFeedIconNames icon, InfoFeedIconColors color, FeedbackNotificator? notificator, params object[] args) =>
        AddMessage(Texts.Format(stringId, args), icon, color, notificator, stringId);

    public void AddMessage(
        string message, InfoFeedIconNames icon, InfoFeedIconColors color, FeedbackNotificator? notificator, int counterId,
        GUIInfoFeedOptions options = GUIInfoFeedOptions.None)
    {
        // Lines already fading have left m_items and do not count. The limit can only take effect
        // where m_mostLines is 3 or more. A refused line does not notify either.
        if (IsSuppress || (counterId != Uncounted && m_items.Count(item => item.CounterId == counterId) >= MostOfAKind))
            return;
        var line = LoomTools.AddChild(SceneObject, m_itemTemplate)!.GetComponent<GUIInfoFeedMessage>()!;
        line.Name = $"item_{m_nextMessageId--:x5}";
        // Room is made before the insert: with a limit of 2 and two lines, one goes and the new
        // one makes two again. The limit must be at least 1, or this would reach into an empty
        // list.
        while (m_items.Count >= m_mostLines)
            HideOldest();
        m_items.Insert(0, line);
        line.Initiate(message, icon, color, counterId, options);
        // Needs the text that Initiate has just set, because the offsets come from the label
        // heights.
        Reposition();
        notificator?.Notify();
    }

    public void MoveDown(float offset)
    {
        // Drops a pending move up, which would otherwise undo this one as soon as the lines run
        // out.
        m_tryToMoveUp = false;
        this.SetLocalPositionY(-offset);
    }

    /// <summary>It goes back up when its lines have run out the next time.</summary>
    public void AttemptToMoveUp() => m_tryToMoveUp = true;

    protected override void OnUpdate()
    {
        // An empty feed stops here, so a move up asked for now waits until new lines have come and
        // gone.
        if (m_items.Count == 0)
            return;
        // Only the oldest line is tested. A newer line that is due sooner waits behind an older
        // one with TripleTime.
        while (m_items.Count > 0 && m_items[^1].HideTime <= Utils.GetMilliTicks())
            HideOldest();
        if (m_items.Count > 0)
            return;
        m_nextMessageId = StartMessageId;
        if (m_tryToMoveUp)
            this.SetLocalPositionY(0);
        m_tryToMoveUp = false;
    }

    /// <summary>
    /// The line leaves the list at once, while its object lives on until its closing tween ends.
    /// </summary>
    private void HideOldest()
    {
        m_items[^1].Hide();
        m_items.RemoveAt(m_items.Count - 1);
    }

    private void Reposition()
    {
        // Heights of 20 and 30 put the first line at 0, the second at -36 and a third at -82.
        int y = 0;
        foreach (var item in m_items)
        {
            item.Transform.LocalPosition = new(0, y, 0);
            y -= item.GetHeight() + LineGap;
        }
    }
}
