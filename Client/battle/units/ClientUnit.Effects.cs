/*
 * Manages the visuals attached to a unit: effects kept in m_flashes under their component type,
 * and a ground mark in m_actionEffect with at most one successor waiting in m_nextActionEffect. An
 * effect's flag in m_states changes whether or not its visual can be created, so the unit's state
 * doesn't depend on display settings. StartActionEffect replaces the mark at once, while
 * StartQueuedActionEffect may leave the replacement to UpdateActionEffect, which waits for the
 * clip to end and also keeps the mark in place.
 */
using static com.stonecrow.vyr.scenes.battle.entities.ClientUnitStates;

namespace com.stonecrow.vyr.scenes.battle.entities;

// What goes along with a unit: shields, fog and buffs, and the one mark on the ground below it.
public partial class ClientUnit
{
    /// <summary>
    /// One entry for each component type. FlashOn uses Add, which throws on a key that is present,
    /// so an effect has to be switched off before another of its type begins.
    /// </summary>
    private readonly Dictionary<Type, AbstractShieldPrefabSettings> m_flashes = [];
    private Transform? m_actionEffect;
    /// <summary>
    /// After is the player on the present mark whose clip has to end first; null means nothing
    /// waits.
    /// </summary>
    private (SceneObject Prefab, float Scale, ClipPlayer After)? m_nextActionEffect;

    private static ActionPrefabCollection ActionPrefabs => ClientBattleContext.Screen.ActionPrefabCollection;

    private bool IsInfantry => Prototype.Category == UnitType.UNIT_CATEGORY_INFANTRY;
    private bool AreFlashesEnabled => BattleOptimizator.EffectOptimizator.IsUnitShieldAndFoggerEnabled(this);

    public void ShieldOn() => EmitOn<ShieldEmitPrefabSettings>(ShieldEmit, ActionPrefabs.UnitSpecialShieldEmit, IsVisibleForUser, "Shield emit prefab");

    public void ShieldOff() => FlashOff<ShieldEmitPrefabSettings>(ShieldEmit);

    /// <summary>The battle may tell twice of a cover's beginning or end, of a shield's as of a buff's.</summary>
    public void UnderShieldOn()
    {
        // SwitchEffectState asks for the flag to be clear before it is set, so a repeat has to be
        // stopped here.
        if (!HasAny(UnderShield))
            FlashOn<UnderShieldPrefabSettings>(UnderShield, ActionPrefabs.UnitSpecialShieldUnit, IsVisibleForUser, "Under shield prefab");
    }

    public void UnderShieldOff()
    {
        if (HasAny(UnderShield))
            FlashOff<UnderShieldPrefabSettings>(UnderShield);
    }

    /// <summary>No unit emits both a buff and a shield: they share one kind of effect.</summary>
    public void BuffOn() => EmitOn<ShieldEmitPrefabSettings>(BuffEmit, ActionPrefabs.UnitSpecialBuffEmit, IsVisibleForUser, "Buff emit prefab");

    public void BuffOff() => FlashOff<ShieldEmitPrefabSettings>(BuffEmit);

    public void UnderBuffOn() => SetUnderBuff(true);

    public void UnderBuffOff() => SetUnderBuff(false);

    public void FoggerOn(bool visible) => EmitOn<FoggerEmitPrefabSettings>(FoggerEmit,
        BattleEntityUtils.IsAllySide(Side) ? ActionPrefabs.UnitSpecialFoggerEmitAlly : ActionPrefabs.UnitSpecialFoggerEmitEnemy, visible, "Fogger emit prefab");

    public void FoggerOff() => FlashOff<FoggerEmitPrefabSettings>(FoggerEmit);

    /// <summary>The cloud may be seen when the unit in it is not.</summary>
    public void SetFoggerVisible(bool visible)
    {
        CheckActive(FoggerEmit, FoggerEmit);
        // The flag may be set with no cloud in the dictionary, when flashes were disabled or
        // creation gave nothing; then there is nothing to show or hide.
        if (AreFlashesEnabled && m_flashes.TryGetValue(typeof(FoggerEmitPrefabSettings), out var cloud))
            cloud.SetVisible(visible);
    }

    /// <summary>Takes the place of the mark that is there and of the one that waits; without a template there is none afterwards.</summary>
    public void StartActionEffect(SceneObject? prefab, float scale = 1)
    {
        m_nextActionEffect = null;
        if (m_actionEffect != null)
        {
            // The mark goes back to a pool. Without this, a ring coloured for an enemy could turn
            // up in that colour under the next unit that gets it.
            SetSelfEffectColor();
            ClientBattleContext.PoolController.Destroy(m_actionEffect.SceneObject);
        }
        m_actionEffect = prefab != null ? AnimationHelper.CreateAction(prefab, this, Transform, true) : null;
        // Multiplies the scale the mark arrives with, so 1 leaves it as created.
        if (m_actionEffect != null)
            m_actionEffect.LocalScale *= scale;
    }

    public void StartActionEffectAndSetColor(SceneObject? prefab, float scale)
    {
        StartActionEffect(prefab, scale);
        // Has to follow the start, because the colour is set on whatever mark is there now.
        SetSideEffectColor();
    }

    public void SetSelfEffectColor()
    {
        if (EffectColors().IsAlive(out var colors))
            colors.SetSelfColor();
    }

    /// <summary>Begins when the clip of the present mark has ended. Only own units queue marks.</summary>
    public void StartQueuedActionEffect(SceneObject? prefab, float scale)
    {
        const string Several = "Action prefab with: animations.Length > 1";
        if (!BattleEntityUtils.IsOwnSide(Side))
            return;
        m_nextActionEffect = null;
        if (prefab == null)
            return;
        // Exactly one player gives a clip to wait for. With none, or no mark at all, the new mark
        // starts at once; with two or more it also starts at once, after an error is reported.
        var players = m_actionEffect != null ? m_actionEffect.GetComponentsInChildren<ClipPlayer>() : [];
        if (players.Length > 1)
            SCDebug.Error($"{Several} (prefab name = {m_actionEffect!.Name}, count animation components = {players.Length})", Several);
        if (players.Length == 1)
            m_nextActionEffect = (prefab, scale, players[0]);
        else
            StartActionEffect(prefab, scale);
    }

    /// <summary>Among people, the units of others wear a ring that tells friend from foe.</summary>
    public void UpdateAllyEffect()
    {
        // The double negative lets a battle through only when its description exists and its type
        // isn't PVE; a null description returns here too.
        if (IsDead || HasAny(FullInvisible) || ClientBattleContext.Description is not { BattleType: not BattleTypes.PVE })
            return;
        // An own unit keeps the mark it has and is only recoloured.
        if (!BattleEntityUtils.IsOwnSide(Side))
            DoStartSelectionActionEffect(false);
        SetSideEffectColor();
    }

    /// <summary>
    /// Null both when there is no mark and when the mark has no colour manager; the callers then
    /// leave colours alone.
    /// </summary>
    private SpriteColorManager? EffectColors() => m_actionEffect != null ? m_actionEffect.GetComponent<SpriteColorManager>() : null;

    private void SetSideEffectColor()
    {
        if (!EffectColors().IsAlive(out var colors))
            return;
        // Own is asked before ally, so a side that counts as both gets the self colour.
        if (BattleEntityUtils.IsOwnSide(Side))
            colors.SetSelfColor();
        else if (BattleEntityUtils.IsAllySide(Side))
            colors.SetAllyColor();
        else
            colors.SetEnemyColor();
    }

    private void DoStartSelectionActionEffect(bool withTap)
    {
        var prefabs = ActionPrefabs;
        // The first matching arm wins. Top selection outranks special mode, and special mode
        // outranks infantry: a dug-in infantry unit that isn't the top selection gets the special
        // pair. Only for top infantry does the ring itself depend on withTap.
        var (tap, ring) = (IsTopSelection, IsInfantry) switch
        {
            (true, true) => (prefabs.UnitSelectTapInfantry, withTap ? prefabs.UnitSelectInfantry : prefabs.UnitSelectInfantryTop),
            (true, false) => (prefabs.UnitTopSelectTap, prefabs.UnitTopSelect),
            _ when HasAny(UserSpecialMode) => (prefabs.UnitSpecialSelectTap, prefabs.UnitSpecialSelect),
            (_, true) => (prefabs.UnitSelectTapInfantry, prefabs.UnitSelectInfantry),
            _ => (prefabs.UnitSelectTap, prefabs.UnitSelect),
        };
        StartActionEffect(withTap ? tap : ring, PrefabSettings.SelectionScale);
        // On a unit of another side the queue refuses the ring, so a tap there shows the tap mark
        // alone.
        if (withTap)
            StartQueuedActionEffect(ring, PrefabSettings.SelectionScale);
    }

    private void UpdateActionEffect()
    {
        // The pattern copies the queued values, so they survive StartActionEffect clearing the
        // field; that clearing also makes the switch happen once.
        if (m_nextActionEffect is { } next && !next.After.IsPlaying())
            StartActionEffect(next.Prefab, next.Scale);
        // Set anew on each update, from the unit's position along Axis.Up, so the offset doesn't
        // tilt with the unit.
        if (m_actionEffect != null)
            m_actionEffect.Position = Transform.Position + Axis.Up * PrefabSettings.Offset;
    }

    /// <summary>
    /// This effect has no visual in m_flashes, just a flag and the indicators drawn from it. A
    /// repeated call changes nothing.
    /// </summary>
    private void SetUnderBuff(bool on)
    {
        if (HasAny(UnderBuff) == on)
            return;
        SwitchEffectState(UnderBuff, on);
        DoChangeIndicators();
    }

    private void SwitchEffectState(ClientUnitStates effect, bool on)
    {
        // To switch on, the flag must be clear; to switch off, it must be set. The unit must be
        // active both times, which is why KillHelper runs before Active is dropped.
        CheckActive(effect, on ? None : effect);
        SetStates(effect, on);
    }

    private void EmitOn<T>(ClientUnitStates effect, SceneObject? prefab, bool visible, string errorPrefix) where T : AbstractShieldPrefabSettings
    {
        FlashOn<T>(effect, prefab, visible, errorPrefix);
        // The flag alone stops a timer from being armed, not one that is already running.
        StopWaitingIdle2();
    }

    private void FlashOn<T>(ClientUnitStates effect, SceneObject? prefab, bool visible, string errorPrefix) where T : AbstractShieldPrefabSettings
    {
        // Comes before the early return, so that the matching FlashOff finds the flag set even if
        // no visual was made.
        SwitchEffectState(effect, true);
        if (!AreFlashesEnabled || !AnimationHelper.CreateEffectAnimation(this, Transform, prefab).IsAlive(out var created))
            return;
        var flash = EmberUtils.CheckedGetComponentOnce<T>(created, GetterComponentOption.StrictlyRequired, errorPrefix)!;
        flash.ShieldOn(Transform);
        flash.SetVisible(visible);
        m_flashes.Add(typeof(T), flash);
    }

    private void FlashOff<T>(ClientUnitStates effect) where T : AbstractShieldPrefabSettings
    {
        SwitchEffectState(effect, false);
        // An effect without a visual has no entry; its flag has been cleared all the same.
        if (m_flashes.Remove(typeof(T), out var flash))
            flash.ShieldOff();
    }

    private void SetFlashesVisible(bool visible)
    {
        foreach (var flash in m_flashes.Values)
            if (flash is not FoggerEmitPrefabSettings)
                flash.SetVisible(visible);
    }
}
