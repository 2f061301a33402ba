namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>Every message of the chat comes to the screen through this: as a line and, if it names a place, as a lettered marker.</summary>
public class GUIBattleChatMarkerManager : SceneComponent
{
    private const int CharCount = 8, CharOffset = 'A';
    private const int NoText = -1, ObserverLeftText = 510004, LastPlainObserverSide = 100;
    private const int TicksToWaitForMessage = 600;

    /// <summary>In milliseconds.</summary>
    [FromTemplate] private int m_markerLifetime = 30000;

    private readonly List<MarkerInfo> m_markers = [];

    /// <summary>Own markers that stand already while their message is on its way.</summary>
    private readonly Queue<DeferredMarkerInfo> m_deferredMarkers = [];
    private int m_nextMessageId;

    public static string? GetMarkerText(int markerId) => markerId < 1 ? null : ((char)(CharOffset + (markerId - 1) % CharCount)).ToString();

    /// <summary>The numbers come from another player: one that names no text is no error here.</summary>
    public static string GetMessage(int stringId, int substringId, string? markerText, string? text) =>
        string.IsNullOrEmpty(text) ? Texts.OrNothing(stringId).Replace("{0}", markerText ?? Texts.OrNothing(substringId)) : text;

    /// <summary>The text may hold markup: what comes from another player has to be escaped, whatever style it claims.</summary>
    public void Add(ClientBattleSide side, int stringId, int substringId, int markerId, Point2i cell, string? text, ChatStyle chatStyle, int receiverId)
    {
        if (chatStyle != ChatStyle.System && (side.ChatMessageClose || (Hud.IsWatching && chatStyle != ChatStyle.Ob)))
            return;
        string? letter = GetMarkerText(markerId);
        string message = stringId != NoText ? GetMessage(stringId, substringId, letter, text)
            : side.Id > LastPlainObserverSide ? Texts.Format(ObserverLeftText, TextMarkup.Escape(side.Name)) : "";
        var line = new ChatLine(++m_nextMessageId, side, message, chatStyle, receiverId);
        ChatMessageAdd(line);
        m_markers.Add(new(line.MessageId, letter, letter == null ? null : MarkerAdd(line, cell, letter), Utils.GetMilliTicks() + m_markerLifetime));
    }

    public void DeferredMarkerAdd(Point2i cell)
    {
        var marker = ChatMarker.CreateAction(cell);
        marker.Show(Hud.OwnSide);
        m_deferredMarkers.Enqueue(new(marker, ClientBattleContext.CurrentTick + TicksToWaitForMessage));
    }

    public void Clear()
    {
        m_nextMessageId = 0;
        while (m_markers.Count > 0)
            MarkerRemove(0);
        while (m_deferredMarkers.TryDequeue(out DeferredMarkerInfo waiting))
            waiting.Action.SelfDestroy();
    }

    protected override void OnUpdate()
    {
        while (m_markers.Count > 0 && m_markers[0].DeathTime <= Utils.GetMilliTicks())
            MarkerRemove(0);
        while (m_deferredMarkers.TryPeek(out DeferredMarkerInfo waiting) && waiting.LastTick <= ClientBattleContext.CurrentTick)
        {
            SCDebug.Error("ChatMarker self-destructed");
            m_deferredMarkers.Dequeue().Action.SelfDestroy();
        }
    }

    private static void ChatMessageAdd(ChatLine line)
    {
        Hud.GUI2D.ChatPostReconstructor.AddMessage(line);
        Hud.GUI2D.ChatHistory.AddMessage(line);
    }

    private ChatMarker MarkerAdd(ChatLine line, Point2i cell, string letter)
    {
        if (m_markers.FindIndex(info => info.MarkerText == letter) is >= 0 and var older)
            MarkerRemove(older);
        ChatMarker marker = line.Side == Hud.OwnSide && m_deferredMarkers.TryDequeue(out DeferredMarkerInfo waiting)
            ? waiting.Action
            : ChatMarker.CreateAction(cell);
        marker.SetPosition(cell);
        marker.Show(line.Side, letter, line.Message);
        Hud.Screen.MinimapRenderer.ChatMarkerAdd(line.MessageId, line.Side, cell, letter);
        return marker;
    }

    /// <summary>Off the list first, so that a broken marker doesn't hold up the others. The history keeps its line.</summary>
    private void MarkerRemove(int index)
    {
        MarkerInfo info = m_markers[index];
        m_markers.RemoveAt(index);
        if (Hud.GUI2D != null)
            Hud.GUI2D.ChatPostReconstructor.RemoveMessage(info.MessageId);
        if (info.Action == null)
            return;
        info.Action.SelfDestroy();
        Hud.Screen.MinimapRenderer.ChatMarkerRemove(info.MessageId);
    }

    private readonly record struct MarkerInfo(int MessageId, string? MarkerText, ChatMarker? Action, long DeathTime);

    private readonly record struct DeferredMarkerInfo(ChatMarker Action, int LastTick);
}
