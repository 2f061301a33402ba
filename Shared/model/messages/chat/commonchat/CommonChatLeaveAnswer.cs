namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatLeaveAnswer : ConfirmationMessage
{
    public override int Type => 1353;
}
