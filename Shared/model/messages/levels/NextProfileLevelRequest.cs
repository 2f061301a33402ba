namespace com.stonecrow.vyr.messages.levels;

public partial class NextProfileLevelRequest : Message
{
    public override int Type => 1041;
}
