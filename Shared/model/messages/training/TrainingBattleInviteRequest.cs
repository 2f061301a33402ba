/*
 * Asks to invite a profile to a training battle with a mission and a boost preset.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.training;

public partial class TrainingBattleInviteRequest : Message
{
    public override int Type => MessageTypes.TRAINING_BATTLE_INVITE_REQUEST;

    public PublicProfile Profile { get; set; }
    public int MissionType { get; set; }
    public int BoostPreset { get; set; }
    /// <summary>
    /// In text the mission is given by its id.
    /// </summary>
    [Text(TextKind.Id)] public MissionDescription Mission { get; set; }
}
