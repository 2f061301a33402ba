using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishMatchingListAnswer : ConfirmationMessage
{
    public override int Type => 2257;

    public List<SkirmishMatchingProfile> MatchingList { get; set; }
}
