using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.training;

public partial class TrainingBattleInvite : OutgoingMessage
{
    public override int Type => 2612;

    public int BoostPreset { get; set; }
    public MissionDescription Mission { get; set; }
    public int MissionType { get; set; }
    public PublicProfile Profile { get; set; }
}
