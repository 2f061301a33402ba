namespace com.stonecrow.vyr.messages.levels;

public partial class NextProfileLevelAnswer : ConfirmationMessage
{
    public override int Type => 1042;
}
