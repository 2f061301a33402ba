using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.training;

public partial class TrainingBattleInviteRequest : Message
{
    public override int Type => 2610;

    public int BoostPreset { get; set; }
    public MissionDescription Mission { get; set; }
    public int MissionType { get; set; }
    public PublicProfile Profile { get; set; }
}
