/*
 * Answers WorldWarBattleTypeSwitcherRequest, whose Type equals the RequestType here, and carries a
 * switcher of the same entity type.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class WorldWarBattleTypeSwitcherAnswer : ConfirmationMessage
{
    public const sbyte STATUS_SWITCH_OFF_EVERYTHING = 1;

    public override int Type => MessageTypes.WORLD_WAR_BATTLE_TYPE_SWITCHER_ANSWER;
    public override int RequestType => MessageTypes.WORLD_WAR_BATTLE_TYPE_SWITCHER_REQUEST;

    public WWBattleTypeSwitcher Switcher { get; set; }
}
