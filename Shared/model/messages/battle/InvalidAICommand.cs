namespace com.stonecrow.vyr.messages;

public partial class InvalidAICommand : OutgoingMessage
{
    public override int Type => MessageTypes.BATTLE_AI_COMMAND_NOT_VALID;
}
