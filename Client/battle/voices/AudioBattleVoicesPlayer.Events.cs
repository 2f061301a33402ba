/*
 * Decides which unit, if any, speaks about an event of the battle, and plays its line. As a rule a
 * TryPlay method asks CheckEventTimeouts, finds a speaker and a VoiceLine and hands both to
 * Report, which plays through Say and restarts the pauses with UpdateEventTimeouts. One clock and
 * two pauses are shared by all units, so a line from one holds back the others. A hit on an
 * aircraft skips the check; low fuel and the comment on a bombing go past Report. The answers to
 * orders use Say too, but not this clock.
 */
namespace com.stonecrow.vyr.sounds;

using static AudioBattleVoicesUtils;

/// <summary>The units' voices. Reports of events are sparse, less so in a fight; answers to orders have a short pause of their own.</summary>
public partial class AudioBattleVoicesPlayer : SceneComponent
{
    private const float CriticalLife = 1 / 3f;

    /// <summary>In milliseconds: the pause after a report is drawn from between these, at rest and in a fight.</summary>
    [FromTemplate] private int m_timeoutMinLight = 3000, m_timeoutMaxLight = 10000, m_timeoutMinHard = 1000, m_timeoutMaxHard = 5000;
    [FromTemplate] private float m_afterBombingVoiceDelay = 1;

    /// <summary>
    /// Half of the smallest long, so that subtracting it from the current ticks cannot overflow.
    /// Both pauses start at zero, so the first event may speak at once.
    /// </summary>
    private long m_lastVoicePlayedTime = long.MinValue / 2, m_randomTimeoutLight, m_randomTimeoutHard;

    /// <summary>
    /// Gives back the key unchanged when the unit's group has no line of its own; a caller has to
    /// compare the two to tell.
    /// </summary>
    public static string CheckSpecVoice(ClientUnit unit, string key) => BattleVoicesProxy.GetSubVoices(unit.Prototype.Group, key);

    public void TryPlayUnderAttackVoice(ClientUnit unit) => TryComplain(unit, VoiceLines.UnderAttack);

    public void TryPlayExplodedOnMineVoice(ClientUnit unit) => TryComplain(unit, VoiceLines.Damage[(int)DamageFrom.Mine]);

    public void TryPlayUnderDamageVoice(ClientUnit unit, IShooter? shooter, ClientDamageType damageType)
    {
        // The "or" belongs to the pattern, so the health test holds for ships and vehicles alike.
        // CriticalDamage has no standard line for infantry, so a soldier near death still names
        // the source of the damage.
        bool isCritical = GetCategory(unit) is VoiceCategory.Nav or VoiceCategory.Veh && unit.NormalizedHealth < CriticalLife;
        TryComplain(unit, isCritical ? VoiceLines.CriticalDamage : VoiceLines.Damage[(int)SourceOf(shooter, damageType)]);
    }

    public void TryPlayEnemyDestroyedVoice(IClientEntityOwnable destroyed, IShooter? shooter)
    {
        if (!ViewOf(shooter).IsAlive(out var speaker) || !BattleEntityUtils.IsOwnSide(speaker.Side) || BattleEntityUtils.IsAllySide(destroyed.Side) ||
            !CheckEventTimeouts(speaker))
            return;
        SpottedEnemyType kind = GetSpottedEnemyTypeForEntity(destroyed as IClientEntity);
        // The cast relies on both enumerations starting with the same five members in the same
        // order. Sniper (5) and Mine (6) lie above Bld (4) and have no entry in Destroyed, so they
        // are reported as Inf.
        Report(speaker, VoiceLines.Destroyed[(int)(kind > SpottedEnemyType.Bld ? DestroyedEnemyType.Inf : (DestroyedEnemyType)kind)]);
    }

    public void TryPlayEnemySpottedVoice(IClientEntity entity)
    {
        // Without a unit both pauses must be over. Asking first also saves the search for a
        // speaker.
        if (CheckEventTimeouts(null))
            ReportSpotted(GetSpotterUnit(entity), entity);
    }

    public void TryPlayMineSpottedVoice(ClientMine mine)
    {
        if (CheckEventTimeouts(null))
            ReportSpotted(GetNearestUnit(mine), mine);
    }

    public void TryPlayFogDetectedVoice(ClientUnit enemy) => TryReportEmitter(enemy, ClientUnitStates.FoggerEmit, VoiceLines.FogDetected);

    public void TryPlayShieldDetectedVoice(ClientUnit enemy) => TryReportEmitter(enemy, ClientUnitStates.ShieldEmit, VoiceLines.ShieldDetected);

    public void TryPlayContainerDetectedVoice(ClientBonusBox box)
    {
        // GetSpotterUnit may give null; Report then plays nothing and leaves the pauses as they
        // were.
        if (CheckEventTimeouts(null))
            Report(GetSpotterUnit(box), VoiceLines.ContainerDetected);
    }

    public void TryPlayFlagCapturedVoice(ClientFlag flag)
    {
        if (CheckEventTimeouts(null))
            Report(GetNearestUnit(flag), VoiceLines.FlagCaptured);
    }

    public void TryPlayUnitOutOfFuelVoice(ClientUnit unit)
    {
        if (!CheckEventTimeouts(unit))
            return;
        // Does not go through Report, so neither the unit's visibility nor its category matters
        // here.
        Say(unit.Prototype, VoiceLines.LowFuel.Key, VoiceLines.LowFuel.Air, unit.TransformCache.Position);
        UpdateEventTimeouts();
    }

    /// <summary>
    /// Asks for no pause, so a visible unit reports the hit at once; the clock still restarts and
    /// delays the reports that follow.
    /// </summary>
    public void TryPlayAviaHitVoice(ClientUnit unit) => Report(unit, VoiceLines.AviaHit);

    public void TryPlayBomberAfterBombingVoice(Vector3 position)
    {
        if (!CheckEventTimeouts(null))
            return;
        StartRoutine(CommentOnBombs(position));
        // The pauses count from now, not from the moment the delayed line is heard, so the next
        // event already finds them running.
        UpdateEventTimeouts();
    }

    /// <summary>The line of the type's group if it has one, else the standard line.</summary>
    private static void Say(UnitType? type, string key, AudioFile.BattleVoice? standard, Vector3 position = default)
    {
        // GetSubVoices answers with the key itself when there is no own line, hence the
        // comparison. With neither an own nor a standard line nothing is played.
        if (type != null && BattleVoicesProxy.GetSubVoices(type.Group, key) is var own && own != key)
            AudioHelper.PlaySound(own, position);
        else if (standard != null)
            AudioHelper.PlaySound(standard.Value, position);
    }

    private static ClientUnit? ViewOf(IShooter? shooter) => shooter is Unit unit ? ClientBattleContext.Units.GetValueOrNull(unit.Id) : null;

    private static DamageFrom SourceOf(IShooter? shooter, ClientDamageType damageType)
    {
        // The order decides: fire is named even if the shooter is dead or unknown, and only a
        // living unit is judged by its kind. Below, a firebat counts as Fire before the Shell case
        // can make it GasGranade.
        if (damageType == ClientDamageType.Fire)
            return DamageFrom.Fire;
        if (!ViewOf(shooter).IsAlive(out var unit))
            return shooter is Mine ? DamageFrom.Mine : DamageFrom.Any;
        return GetCategory(unit) switch
        {
            VoiceCategory.Inf when unit.Prototype.Type == UnitType.UNIT_TYPE_FIREBAT => DamageFrom.Fire,
            VoiceCategory.Inf when damageType == ClientDamageType.Shell => DamageFrom.GasGranade,
            VoiceCategory.Veh when unit.Prototype.Type == UnitType.UNIT_TYPE_ARTILLERY => DamageFrom.Artillery,
            VoiceCategory.Air => DamageFrom.Air,
            _ => DamageFrom.Any,
        };
    }

    private IEnumerator CommentOnBombs(Vector3 position)
    {
        yield return RoutineWait.Seconds(m_afterBombingVoiceDelay);
        AudioHelper.PlaySound(AudioFile.BattleVoice.ItemAviaBomberAfterBombing, position);
    }

    private void TryComplain(ClientUnit unit, VoiceLine line)
    {
        // The complaints have no standard line for aircraft, and Report restarts the pauses even
        // if Say finds nothing to play, so aircraft are turned away first.
        if (GetCategory(unit) != VoiceCategory.Air && unit.IsVisible && CheckEventTimeouts(unit))
            Report(unit, line);
    }

    private void TryReportEmitter(ClientUnit enemy, ClientUnitStates emitting, VoiceLine line)
    {
        // The pause is judged by whether the emitting enemy is in a fight, not the unit that will
        // speak.
        if ((enemy.States & emitting) != 0 && enemy.IsFogVisible && CheckEventTimeouts(enemy))
            Report(GetNearestUnit(enemy), line);
    }

    private void ReportSpotted(ClientUnit? speaker, IClientEntity entity)
    {
        bool whispers = speaker != null && GetVoiceCategoryForSingleUnit(speaker) == VoiceCategory.Inf && IsUnitsGroupHideInForest([speaker]);
        Report(speaker, whispers
            ? new("", AudioFile.BattleVoice.ItemInfEnemySpottedSpecHide, null, null, null)
            : VoiceLines.Spotted[(int)GetSpottedEnemyTypeForEntity(entity)]);
    }

    private void Report(ClientUnit? speaker, VoiceLine line)
    {
        if (speaker == null || !speaker.IsVisible)
            return;
        Say(speaker.Prototype, line.Key, line[GetVoiceCategoryForSingleUnit(speaker)], speaker.TransformCache.Position);
        UpdateEventTimeouts();
    }

    private bool CheckEventTimeouts(ClientUnit? unit)
    {
        long elapsed = Utils.GetMilliTicks() - m_lastVoicePlayedTime;
        // The short pause binds everyone, the long one only those not in a fight. With pauses of
        // 2000 and 7000 and 3000 elapsed, a fighting unit may speak, while a resting one or null
        // may not.
        return elapsed > m_randomTimeoutHard && (elapsed > m_randomTimeoutLight || (unit != null && GetUnitCombatType(unit) == VoiceCombatType.Hard));
    }

    private void UpdateEventTimeouts()
    {
        long elapsed = Utils.GetMilliTicks() - m_lastVoicePlayedTime;
        // A pause is drawn anew only once it has run out, but the clock restarts for both. In the
        // case of 2000, 7000 and 3000 elapsed, the short one is redrawn and the long one stays
        // 7000, counted from now.
        if (elapsed > m_randomTimeoutHard)
            m_randomTimeoutHard = Random.Shared.Next(m_timeoutMinHard, m_timeoutMaxHard);
        if (elapsed > m_randomTimeoutLight)
            m_randomTimeoutLight = Random.Shared.Next(m_timeoutMinLight, m_timeoutMaxLight);
        m_lastVoicePlayedTime += elapsed;
    }
}
