/*
 * Passes on an invitation to a training battle: a profile, the mission and the boost preset.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.training;

public partial class TrainingBattleInvite : OutgoingMessage
{
    /// <summary>
    /// Leaves numbers at 0 and references null until the properties are set.
    /// </summary>
    public TrainingBattleInvite()
    {
    }

    public TrainingBattleInvite(PublicProfile profile, int missionType, int boostPreset, MissionDescription mission)
    {
        // Profile and mission are kept by reference, not copied.
        Profile = profile;
        MissionType = missionType;
        BoostPreset = boostPreset;
        Mission = mission;
    }

    public override int Type => MessageTypes.TRAINING_BATTLE_INVITE;

    public PublicProfile Profile { get; set; }
    public int MissionType { get; set; }
    public int BoostPreset { get; set; }
    [Text(TextKind.Id)] public MissionDescription Mission { get; set; }
}
