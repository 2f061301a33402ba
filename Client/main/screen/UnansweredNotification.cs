namespace com.stonecrow.vyr.scenes.main;

/// <summary>
/// The server's window that the player hasn't closed yet; until he does, the server sends no other. After a battle it sends the window
/// again. Of a replay it knows nothing, so what went with the scene is shown again from here.
/// </summary>
public static class UnansweredNotification
{
    private static readonly HashSet<int> types =
    [
        MessageTypes.TEXT_MESSAGE_NOTIFICATION,
        MessageTypes.PROFILE_RANK_NOTIFICATION,
        MessageTypes.ACHIEVEMENT_REACHED_NOTIFICATION,
        MessageTypes.CLAN_CALL_CONFIRMATION_NOTIFICATION,
        MessageTypes.CLAN_EXCLUDE_NOTIFICATION,
        MessageTypes.CLAN_ADD_DEPUTY_NOTIFICATION,
        MessageTypes.CLAN_REMOVE_DEPUTY_NOTIFICATION,
        MessageTypes.CLAN_CALL_REJECTION_NOTIFICATION,
        MessageTypes.CLAN_CHANGE_LEADER_NOTIFICATION,
        MessageTypes.TOURNAMENT_END_NOTIFICATION,
        MessageTypes.TOURNAMENT_PRIZE_NOTIFICATION,
        MessageTypes.TOURNAMENT_CLAN_PRIZE_NOTIFICATION,
        MessageTypes.SKIRMISH_END_NOTIFICATION,
        MessageTypes.WORLD_WAR_TURN_BONUS_NOTIFICATION,
        MessageTypes.GIFT_BOX_NOTIFICATION,
        MessageTypes.CRATE_NOTIFICATION,
        MessageTypes.REWARD_NOTIFICATION,
        MessageTypes.GIFT_BOX_SIMPLE,
        MessageTypes.PVE_BATTLE_POINTS,
        MessageTypes.PVP_BATTLE_POINTS,
    ];

    private static Message? last;

    /// <summary>To be called for every message.</summary>
    public static void Note(Message message)
    {
        if (types.Contains(message.Type))
            last = message;
    }

    public static void Forget() => last = null;

    public static void ShowAgain()
    {
        if (last == null)
            return;
        last.ServerSequenceNumber = Message.NOT_ENUMERATED_MESSAGE;
        ClientMainContext.Network.MessageDispatcher.Dispatch(last);
    }
}
