using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.tournament;

public partial class SkillPointsSpendAnswer : ConfirmationMessage
{
    public override int Type => 2210;

    public SkillPointsConfiguration Configuration { get; set; }
}
