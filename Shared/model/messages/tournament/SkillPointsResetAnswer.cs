using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.tournament;

public partial class SkillPointsResetAnswer : ConfirmationMessage
{
    public override int Type => 2212;

    public SkillPointsConfiguration Configuration { get; set; }
}
