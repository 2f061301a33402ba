namespace com.stonecrow.vyr.messages;

public partial class OnlineProfileAnswer : ConfirmationMessage
{
    public const sbyte STATUS_ALREADY_ONLINE = 1;
    public const sbyte STATUS_COULD_NOT_BE_ONLINE = 2;

    public override int Type => MessageTypes.ONLINE_PROFILE_ANSWER;
    public override int RequestType => MessageTypes.ONLINE_PROFILE_REQUEST;
}
