/*
 * Turns events of a building into visible effects: its final blast, the charging of a space
 * strike, the phases of a super weapon, and smoke and fire from damage. The components are driven
 * through the interfaces they implement. Lasting effects are WorkEffects groups made in OnCreated,
 * which must run before an event arrives, while single effects are created through
 * AnimationHelper. The damage component also checks the building's life in OnUpdate.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>The blast in which a building ends, and what it leaves.</summary>
public sealed class BuildingDestroyFlashEffector : AbstractBuildingComponent, IBuildingDying
{
    [FromTemplate(Optional = true)] private SceneObject? m_destroyExplosionPrefab, m_debrisPrefab;

    public void ToDeath(ClientBuildingDestroyType destroyType)
    {
        if (destroyType == ClientBuildingDestroyType.RemoveSilent)
            return;
        // Blast and debris are allowed separately. The one that is off is passed as null, and with
        // both off no animation is created.
        var explodes = BattleOptimizator.EffectOptimizator.IsBuildingDeathExplosionEnabled(Building);
        var leavesDebris = BattleOptimizator.EffectOptimizator.IsBuildingDeathDebrisEnabled(Building);
        if (explodes || leavesDebris)
            AnimationHelper.CreateEntityExplodeAndDebrisAnimation(Building, explodes ? m_destroyExplosionPrefab : null, leavesDebris ? m_debrisPrefab : null);
    }
}

/// <summary>The effects of a charging space strike; they last until a while after its shot.</summary>
public sealed class BuildingSpaceStrikeFlashEffector : AbstractBuildingComponent, IBuildingWorkable, IBuildingWorkPausable, IBuildingShootable, IBuildingDying
{
    [FromTemplate] private SceneObject[] m_superWorkObjects = [];

    private WorkEffects m_work = null!;

    public override void Destroy()
    {
        m_work.Stop();
        base.Destroy();
    }

    public void ToWorkStart() => m_work.Start();

    /// <summary>
    /// Drops only the wish and leaves the effects on, so that they last beyond the shot until
    /// EndAfterShot switches them off.
    /// </summary>
    public void ToWorkEnd() => m_work.IsWanted = false;

    public void ToWorkCancel() => m_work.Stop();

    public void ToWorkPause()
    {
        // After ToWorkEnd the effects are no longer wanted but still have to play out, so a pause
        // at that stage must not cut them short.
        if (m_work.IsWanted)
            m_work.Pause();
    }

    public void ToWorkResume() => m_work.Resume(this);

    public void ToShoot(int weaponIndex) => StartRoutine(EndAfterShot());

    public void ToDeath(ClientBuildingDestroyType destroyType) => m_work.Pause();

    protected override void OnCreated() => m_work = new(m_superWorkObjects);

    private IEnumerator EndAfterShot()
    {
        yield return Yielders.ForSeconds4;
        // Switches the effects off without touching the wish, which ToWorkEnd has normally cleared
        // by then.
        m_work.Pause();
    }
}

/// <summary>The effects of a loaded super weapon, of its launch and of its shot.</summary>
public sealed class BuildingSuperWeaponFlashEffector
    : AbstractBuildingComponent, IBuildingSuperWeaponReadable, IBuildingShootable, IBuildingSuperWeaponLaunchable, IBuildingDying
{
    [FromTemplate] private SceneObject[] m_superIdleObjects = [], m_superWorkObjects = [];
    [FromTemplate] private bool m_disableIdleAtSuperWork;
    [FromTemplate(Optional = true)] private SceneObject? m_superFirePrefab, m_superFlarePrefab;
    [FromTemplate(Optional = true)] private Transform? m_superFireMuzzle, m_superFlareMuzzle;

    private WorkEffects m_idle = null!, m_work = null!;

    /// <summary>
    /// Show leaves IsWanted alone. That does no harm here, because this component has no pause or
    /// resume that would read it.
    /// </summary>
    public void ToSuperWeaponReady(bool isReady) => m_idle.Show(isReady);

    public void ToSuperWeaponLaunch()
    {
        // Depending on the model, the idle effects give way to the launch effects or run along
        // with them. If they stay on, they end with ToSuperWeaponReady(false) or with the
        // building's death.
        if (m_disableIdleAtSuperWork)
            m_idle.Stop();
        m_work.Start();
    }

    public void ToShoot(int weaponIndex)
    {
        m_work.Stop();
        CreateEffect(m_superFirePrefab, m_superFireMuzzle);
        // The flare is optional, and so is its side setting: the building's side is handed over
        // only if a flare was created and has that component.
        if (CreateEffect(m_superFlarePrefab, m_superFlareMuzzle).IsAlive(out var flare))
            flare.GetComponent<ISideExplosionPrefabSettings>()?.Initiate(Building.Side);
    }

    public void ToDeath(ClientBuildingDestroyType destroyType)
    {
        m_idle.Stop();
        m_work.Stop();
    }

    protected override void OnCreated() => (m_idle, m_work) = (new(m_superIdleObjects), new(m_superWorkObjects));

    /// <summary>
    /// Without a prefab there is no effect and the result is null. Without a muzzle the effect is
    /// placed at the component's own Transform.
    /// </summary>
    private SceneObject? CreateEffect(SceneObject? prefab, Transform? muzzle) =>
        prefab == null ? null : AnimationHelper.CreateSelfDestroyableAnimation(Building, muzzle != null ? muzzle : Transform, prefab);
}

/// <summary>A building smokes when it is badly damaged, and burns before its end.</summary>
public sealed class BuildingDamageFlashEffector : AbstractBuildingComponent, IBuildingDying, IBuildingErasable
{
    [FromTemplate] private SceneObject[] m_smokeObjects = [], m_fireObjects = [];

    // Shares of its full life.
    [FromTemplate] private float m_smokesBelow, m_burnsBelow;

    private WorkEffects m_smoke = null!, m_fire = null!;

    public override void Initiate(ClientBuilding building)
    {
        base.Initiate(building);
        Start1();
    }

    public void ToDeath(ClientBuildingDestroyType destroyType) => DoErase();

    public void DoErase()
    {
        Stop();
        // Full life is below neither threshold as long as both are at most 1, so this switches
        // smoke and fire off.
        ShowLife(1);
    }

    protected override void OnCreated()
    {
        (m_smoke, m_fire) = (new(m_smokeObjects), new(m_fireObjects));
        Stop();
    }

    /// <summary>One that is being built has little life without any damage.</summary>
    protected override void OnUpdate() => ShowLife(Building.Constructing ? 1 : Building.NormalizedHealth);

    /// <summary>
    /// The thresholds are tested independently and exclude the limit itself. With 0.5 for smoke and
    /// 0.25 for fire, a life of 0.5 shows nothing, 0.4 shows smoke, and 0.2 shows both.
    /// </summary>
    private void ShowLife(float life)
    {
        Show(m_smoke, life < m_smokesBelow);
        Show(m_fire, life < m_burnsBelow);
    }

    private static void Show(WorkEffects effects, bool isWanted)
    {
        // This runs on each update, so the creators are switched only when the wish changes.
        // IsWanted doubles as the memory of what is shown.
        if (effects.IsWanted != isWanted)
            effects.Show(effects.IsWanted = isWanted);
    }
}
