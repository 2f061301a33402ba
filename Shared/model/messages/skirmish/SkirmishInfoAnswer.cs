using com.stonecrow.vyr.entities.skirmish;

namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishInfoAnswer : ConfirmationMessage
{
    public override int Type => 2252;

    public SkirmishInfo Info { get; set; }
    public SkirmishProfile Profile { get; set; }
}
