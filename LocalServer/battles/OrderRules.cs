using com.stonecrow.common.network;
using com.stonecrow.serialization;
using com.stonecrow.vyr.entities.battle.aicomm;

namespace LocalServer.Battles;

/// <summary>The model trusts every order, so the server must not. One for each battle.</summary>
internal sealed class OrderRules(bool isMission)
{
    private const sbyte SystemStyle = 2, ObserverSystemStyle = 4;

    // An interval that is too long would end everybody's session.
    private const int MostBytesOfInterval = 64 * 1024;
    private const int MostBytesOfBattle = 4 * 1024 * 1024;

    private readonly ThreadSafeSerializationManager codec = ThreadSafeSerializationManager.CreateOrdinal();
    private readonly ClientExpandableByteBuffer buffer = new(1024, NetworkSettings.ReceiverDecryptedBufferMaxCapacity);

    /// <summary>Also counts the order against the seat's share, and puts the true name to its words.</summary>
    public bool Admit(Seat seat, AIComm order)
    {
        if (order.SideId != seat.SideId || !IsAllowed(seat, order))
            return false;
        if (order is AICommChatMessageSend chat)
            chat.SenderName = seat.Name;
        buffer.clear();
        codec.SerializeMessage(order, buffer, EmptySerializationLogger.instance);
        if (seat.IntervalBytes + buffer.Length > MostBytesOfInterval || seat.TotalBytes + buffer.Length > MostBytesOfBattle)
            return false;
        seat.IntervalBytes += isMission ? 0 : buffer.Length;
        seat.TotalBytes += buffer.Length;
        return true;
    }

    private bool IsAllowed(Seat seat, AIComm order) => order switch
    {
        AICommChatMessageSend chat => chat.ChatStyle != SystemStyle && (seat.IsObserver || chat.ChatStyle != ObserverSystemStyle),
        _ when seat.IsObserver => false,
        // Only servers give these, and the last answers one of them.
        AICommSquad or AICommBattleResume or AICommCRCRequest or AICommCRCAnswer => false,
        // Everybody would read its text as the system's own, and there is no voice chat here to report on.
        AICommChatVoiceReportResult => false,
        // The model takes no money for it, and this server sells nothing in battle.
        AICommBoostBuyAndApply => false,
        AICommWinPVE => seat.IsTester,
        AICommTutorialFinished => isMission,
        _ => true,
    };
}
