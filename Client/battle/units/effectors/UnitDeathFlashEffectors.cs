/*
 * Answers a unit's death by handing the unit, a blast prefab and a debris prefab to
 * AnimationHelper. The three machine variants differ only in the prefabs that their ToDeath picks;
 * DoDeath then drops evacuations and asks the effect optimizer before it passes them on. The
 * infantry variant stands apart: it chooses its blast by the kind of damage, never has debris and
 * doesn't ask the optimizer here.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>The blast of a dying machine, and what it leaves on the ground. An evacuated one just goes.</summary>
public abstract class UnitAbstractDeathFlashEffector : AbstractUnitComponent, IUnitDying
{
    /// <summary>One of those for this kind of death, else of those for the default kind.</summary>
    public static SceneObject? GetDebrisPrefab(ClientDamageType deathType, DebrisItem[] debris)
    {
        // The default entry is only remembered, since an exact match may still come after it. With
        // entries Default and Fire, a death by Fire passes over the first and draws from the
        // second. Of several default entries the last one counts.
        DebrisItem? fallback = null;
        foreach (var item in debris)
        {
            if (item.DeathType == deathType)
                return EmberUtils.RandomObject(item.Prefabs);
            if (item.DeathType == ClientDamageType.Default)
                fallback = item;
        }
        // With neither a match nor a default entry, as for an empty array, RandomObject is handed
        // null.
        return EmberUtils.RandomObject(fallback?.Prefabs);
    }

    public abstract void ToDeath(ClientDamageType deathType);

    protected void DoDeath(ClientDamageType deathType, SceneObject? explosionPrefab, DebrisItem[] debris)
    {
        if (deathType == ClientDamageType.Evacuate)
            return;
        var optimizator = BattleOptimizator.EffectOptimizator;
        // Blast and debris are judged apart, so one may be null while the other is shown. The call
        // is made even when both are null.
        AnimationHelper.CreateEntityExplodeAndDebrisAnimation(Unit, optimizator.IsUnitDeathExplosionEnabled(Unit) ? explosionPrefab : null,
            optimizator.IsUnitDeathDebrisEnabled(Unit) ? GetDebrisPrefab(deathType, debris) : null);
    }
}

public class UnitDeathFlashEffector : UnitAbstractDeathFlashEffector
{
    [FromTemplate(Optional = true)] private SceneObject? m_deathExplosionPrefab;
    [FromTemplate] private DebrisItem[] m_debrisPrefabs = [];

    public override void ToDeath(ClientDamageType deathType) => DoDeath(deathType, m_deathExplosionPrefab, m_debrisPrefabs);
}

public class UnitAirDeathFlashEffector : UnitAbstractDeathFlashEffector
{
    [FromTemplate(Optional = true)] private SceneObject? m_deathAirExplosionPrefab, m_deathGroundExplosionPrefab;

    /// <summary>
    /// The empty array means that an aircraft leaves no debris, in whichever mode it dies.
    /// </summary>
    public override void ToDeath(ClientDamageType deathType) =>
        DoDeath(deathType, Unit.IsInSpecialMode ? m_deathGroundExplosionPrefab : m_deathAirExplosionPrefab, []);
}

public class UnitAmphibianDeathFlashEffector : UnitAbstractDeathFlashEffector
{
    [FromTemplate(Optional = true)] private SceneObject? m_deathWaterExplosionPrefab, m_deathGroundExplosionPrefab;
    [FromTemplate] private DebrisItem[] m_debrisGroundPrefabs = [];

    public override void ToDeath(ClientDamageType deathType)
    {
        if (Unit.IsOutlanderMode)
            DoDeath(deathType, m_deathGroundExplosionPrefab, m_debrisGroundPrefabs);
        else
            DoDeath(deathType, m_deathWaterExplosionPrefab, []);
    }
}

/// <summary>Blades, rays and its own charge leave a soldier without an effect.</summary>
public class UnitInfantryDeathFlashEffector : AbstractUnitComponent, IUnitDying
{
    [FromTemplate(Optional = true)] private SceneObject? m_deathBulletPrefab, m_deathExplosionPrefab, m_deathFirePrefab;

    public void ToDeath(ClientDamageType deathType)
    {
        // A value outside the enum is reported here; it matches no named arm of the switch below,
        // so it would get no prefab.
        if (!Enum.IsDefined(deathType))
            SCDebug.Error("Invalid of deathType=" + deathType);
        AnimationHelper.CreateEntityExplodeAndDebrisAnimation(Unit, deathType switch
        {
            ClientDamageType.Default or ClientDamageType.Bullet or ClientDamageType.Psionic => m_deathBulletPrefab,
            ClientDamageType.Shell or ClientDamageType.Rocket or ClientDamageType.Mine => m_deathExplosionPrefab,
            ClientDamageType.Fire => m_deathFirePrefab,
            _ => null,
        }, null);
    }
}
