/*
 * Lets the selected units answer the player's orders. Each public method first calls TakeTurn,
 * which enforces the pause and makes sure that units are selected, then picks a line by target,
 * terrain, combat state and arms, and plays it through Answer, Say or AudioHelper. The static
 * properties read the current selection afresh at each use. Only the time of the last answer is
 * kept, apart from the clock of the event reports, so neither holds up the other.
 */
namespace com.stonecrow.vyr.sounds;

using static AudioBattleVoicesUtils;
using Voice = AudioFile.BattleVoice;

// The answers of the selected units.
public partial class AudioBattleVoicesPlayer
{
    /// <summary>In milliseconds.</summary>
    [FromTemplate] private int m_timeoutCommandVoice = 500;

    private long m_lastCommandTime = long.MinValue / 2;

    private static IReadOnlyList<ClientUnit> Group => Hud.Selection.SelectedUnits;
    private static VoiceCategory Arms => GetVoiceCategoriesForGroup(Group);
    private static int CombatType => (int)GetGroupCombatType(Group);
    /// <summary>
    /// Needs a selection that is not empty because of Group[0]; TakeTurn has seen to that before
    /// this is read.
    /// </summary>
    private static bool AreSubmarines => !IsGroupContainsDifferentUnits(Group) &&
        EntityUtils.NormalizePrototypeId(Group[0].Prototype.Id) == UnitType.UNIT_ID_SUBMARINE;

    public void TryPlayMoveVoiceToSelectedUnits(Vector3 target)
    {
        if (!TakeTurn())
            return;
        // The first match wins: a flag near the target outranks hiding in the forest, and that
        // outranks the combat state.
        if (IsPointNearFlag(target))
            Answer(VoiceLines.MoveToFlag, Arms);
        else if (IsUnitsGroupHideInForest(Group))
            AudioHelper.PlaySound(Voice.ItemInfMoveSpecHide);
        else
            Answer(VoiceLines.Move[CombatType], Arms);
    }

    public void TryPlayAttackVoiceToSelectedUnits(Vector3 target)
    {
        if (!TakeTurn())
            return;
        // Distance is tested before the kind of unit, so submarines out of range give the common
        // answer for that and not their torpedo line.
        if (IsPointNearFlag(target))
            Answer(VoiceLines.AttackAtFlag, Arms);
        else if (!IsPointInShotDistanceToGroup(Group, target))
            Answer(VoiceLines.AttackOutOfRange, Arms);
        else if (AreSubmarines)
            AudioHelper.PlaySound(Voice.ItemNavAttackBarracudaTorped);
        else
            Answer(VoiceLines.Attack[CombatType], Arms);
    }

    public void TryPlayAttackAreaVoiceToSelectedUnits()
    {
        if (!TakeTurn())
            return;
        // One vehicle in the selection is enough for the vehicles' line; the submarines' line
        // needs a selection made up of them alone.
        bool hasVehicles = Arms.HasFlag(VoiceCategory.Veh);
        if (!hasVehicles && AreSubmarines)
            AudioHelper.PlaySound(Voice.ItemNavAttackBarracudaStrike);
        else
            Say(GetRandomUnitType(Group), VoiceLines.Attack[CombatType].Key, hasVehicles ? Voice.ItemVehAttackArea : Voice.ItemNavAttackAreaLight);
    }

    public void TryPlaySelectVoiceToSelectedUnits()
    {
        // Special vehicles alone give None and stay silent, though the turn is spent. Going on
        // would leave no category to draw.
        if (!TakeTurn() || Arms == VoiceCategory.None)
            return;
        VoiceCategory arm = GetRandomCategoryFromSet(Arms);
        ClientUnit[] speakers = [.. Group.Where(unit => GetCategory(unit) == arm)];
        // Not null: the arm was drawn from the categories of these same units, so at least one of
        // them has it.
        UnitType type = GetRandomUnitType(speakers)!;
        if (arm == VoiceCategory.Inf && IsUnitsGroupHideInForest(speakers))
            AudioHelper.PlaySound(speakers.Length == 1 ? Voice.ItemInfSelectSpecHide : Voice.ItemInfSelectFewSpec);
        else
            Say(type, BattleVoicesProxy.ItemSelect, VoiceLines.Selected(type));
    }

    public void TryPlayStopVoiceToSelectedUnits()
    {
        if (TakeTurn())
            Answer(VoiceLines.Stop[CombatType], Arms);
    }

    public void TryPlayPatrolVoiceToSelectedUnits()
    {
        if (TakeTurn())
            Answer(VoiceLines.Patrol, Arms);
    }

    /// <summary>Of the aircraft only helicopters can stand still.</summary>
    public void TryPlayHoldPositionVoiceToSelectedUnits()
    {
        // A fighter and a tank give Air and Veh, 8 + 4 = 12; without a helicopter 8 is removed and
        // Veh answers. Fighters alone leave None, and Answer keeps silent.
        if (TakeTurn())
            Answer(VoiceLines.HoldPosition, Group.Any(unit => unit.Prototype.Type == UnitType.UNIT_TYPE_HELICOPTER) ? Arms : Arms & ~VoiceCategory.Air);
    }

    public void TryPlayAircraftRebaseVoiceToSelectedUnits()
    {
        // Leaves None when no aircraft is selected, so nothing is said.
        if (TakeTurn())
            Answer(VoiceLines.Rebase, Arms & VoiceCategory.Air);
    }

    public void TryPlayBombardVoiceToSelectedUnits() => TrySay(Voice.ItemAviaAttackAreaLight);

    public void TryPlaySiegeModeVoiceToSelectedUnits() => TrySay(Voice.ItemVehSiegeMode);

    public void TryPlayActivateShieldVoiceToSelectedUnits() => TrySay(Voice.ItemVehActivateShield);

    public void TryPlayScanningMinesVoiceToSelectedUnits() => TrySay(Voice.ItemVehScanningMines);

    public void TryPlayActivateFogVoiceToSelectedUnits() => TrySay(Voice.ItemVehActivateFog);

    public void TryPlayDeployingMinesVoiceToSelectedUnits() => TrySay(Voice.ItemVehDeployingMines);

    private static void Answer(VoiceLine line, VoiceCategory arms)
    {
        // The type is drawn from the whole selection and the arm separately, so the arms passed in
        // limit only the standard line, not the line of a unit group.
        if (arms != VoiceCategory.None)
            Say(GetRandomUnitType(Group), line.Key, line[GetRandomCategoryFromSet(arms)]);
    }

    /// <summary>
    /// Plays a fixed line without asking for a group's own line or checking which units are
    /// selected; the caller must know that it fits.
    /// </summary>
    private void TrySay(Voice voice)
    {
        if (TakeTurn())
            AudioHelper.PlaySound(voice);
    }

    /// <summary>Whether the selected units may answer now; if so, the next answer has to wait.</summary>
    private bool TakeTurn()
    {
        long now = Utils.GetMilliTicks();
        // A refused call leaves the time alone, so repeated clicks do not prolong the wait. Since
        // a granted call starts the pause, an order may ask only once.
        if (now - m_lastCommandTime <= m_timeoutCommandVoice || !IsSelectionHasUnits())
            return false;
        m_lastCommandTime = now;
        return true;
    }
}
