namespace com.stonecrow.vyr.messages.tournament;

public partial class SkillPointsResetRequest : Message
{
    public override int Type => 2211;
}
