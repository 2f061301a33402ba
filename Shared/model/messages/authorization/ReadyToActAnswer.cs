namespace com.stonecrow.vyr.messages.authorization;

public partial class ReadyToActAnswer : ConfirmationMessage
{
    public override int Type => 51;
}
