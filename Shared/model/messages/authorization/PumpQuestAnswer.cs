namespace com.stonecrow.vyr.messages.authorization;

public partial class PumpQuestAnswer : ConfirmationMessage
{
    public const sbyte STATUS_QUEST_NOT_FOUND = 1;

    public override int Type => MessageTypes.PUMP_QUEST_ANSWER;
    public override int RequestType => MessageTypes.PUMP_QUEST_REQUEST;
}
