/*
 * Answers BattleReplayRequest either with a replay Url and skins or with a failure status.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleReplayAnswer : ConfirmationMessage
{
    public const sbyte STATUS_RESOURCE_NOT_FOUND = 1;
    public const sbyte STATUS_UPLOAD_RESOURCE_FAILED = 2;
    public const sbyte STATUS_EXCEPTION = 3;

    public BattleReplayAnswer()
    {
    }

    /// <summary>
    /// Success form: Status is left untouched here, and the dictionary is shared with the caller.
    /// </summary>
    public BattleReplayAnswer(string url, OrderedDictionary<int, List<int>> skins)
    {
        Url = url;
        Skins = skins;
    }

    /// <summary>
    /// Failure form: Url and Skins stay null, so check Status before reading them.
    /// </summary>
    public BattleReplayAnswer(sbyte status)
    {
        Status = status;
    }

    public override int Type => MessageTypes.BATTLE_REPLAY_ANSWER;
    public override int RequestType => MessageTypes.BATTLE_REPLAY_REQUEST;

    public string Url { get; set; }
    public OrderedDictionary<int, List<int>> Skins { get; set; }
}
