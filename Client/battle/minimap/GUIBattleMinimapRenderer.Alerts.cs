/*
 * Reports events such as attacks, detections and mine explosions as rings on the minimap and
 * decides whether each is also announced. An event goes through Alert to the MinimapAlerts of its
 * kind, and only a true result leads on to BattleUIEventHelper. CreateAlerts must run before the
 * first event, since the alert fields are null until then. Each update hands the time to the
 * alerts and forgets enemies whose quiet time is over. Bonus boxes bypass the alerts and get a
 * ring that ends with its animation.
 */
namespace com.stonecrow.vyr.scenes.battle.gui.minimap;

// Rings where something happens, and the announcements that go with them.
public sealed partial class GUIBattleMinimapRenderer
{
    /// <summary>
    /// Defaults in milliseconds, milliseconds and cells; the template can replace them field by
    /// field.
    /// </summary>
    private const int Shown = 12000, Quiet = 15000, Near = 8;

    [FromTemplate] private SceneObject m_actionAllyDetectedPrefab = null!, m_actionEnemyDetectedPrefab = null!, m_actionAttackDetectedPrefab = null!;
    [FromTemplate] private SceneObject m_actionBonusBoxDetectedPrefab = null!, m_actionUnitExplodedOnMinePrefab = null!, m_actionMineDetectedPrefab = null!;

    // For each kind of alert: how many milliseconds it shows, after how many quiet ones it is announced, within how many cells it is the same.
    [FromTemplate] private int m_actionAllyDetectedDuration = Shown, m_infoMessageAllyDetectedDuration = Quiet;
    [FromTemplate] private int m_actionEnemyDetectedDuration = Shown, m_infoMessageEnemyDetectedDuration = Quiet;
    [FromTemplate] private int m_actionAttackDetectedDuration = Shown, m_infoMessageAttackDetectedDuration = Quiet;
    [FromTemplate] private int m_actionUnitExplodedOnMineDuration = Shown, m_infoMessageUnitExplodedOnMineDuration = Quiet;
    [FromTemplate] private int m_actionMineDetectedDuration = Shown, m_infoMessageMineDetectedDuration = Quiet;
    [FromTemplate] private float m_actionAllyDetectedRadius = Near, m_actionEnemyDetectedRadius = Near, m_actionAttackDetectedRadius = Near;
    [FromTemplate] private float m_actionUnitExplodedOnMineRadius = Near, m_actionMineDetectedRadius = Near;

    /// <summary>For how many milliseconds an enemy that was lost from sight is no news.</summary>
    [FromTemplate] private int m_actionEnemyDetectedPersonalDuration = Shown;

    /// <summary>
    /// Maps an enemy lost from sight to the moment until which seeing it again is no news.
    /// </summary>
    private readonly Dictionary<IClientEntity, long> m_lastEnemiesDetectedTime = new(300);
    private readonly List<MinimapAlerts> m_allAlerts = [];
    /// <summary>
    /// Units and buildings have separate alerts, so that an attack on one is not counted as a
    /// repeat of an attack on the other; land and water mines are split likewise.
    /// </summary>
    private MinimapAlerts m_allyDetected = null!, m_enemyDetected = null!, m_unitAttacked = null!, m_buildingAttacked = null!;
    private MinimapAlerts m_landUnitOnMine = null!, m_waterUnitOnMine = null!, m_landMineDetected = null!, m_waterMineDetected = null!;

    public void OurHiddenUnitDetected(ClientUnit unit)
    {
        // With GlobalVisible on, Alert returns false without reporting anything. During fast
        // execution the event is still reported, but as no news.
        if (Alert(m_allyDetected, unit))
            BattleUIEventHelper.OurHiddenUnitDetected();
    }

    public void UnitAttacked(ClientUnit unit)
    {
        if (!Alert(m_unitAttacked, unit))
            return;
        if (BattleEntityUtils.IsOwnEntity(unit))
            BattleUIEventHelper.OurUnitIsUnderAttack(unit);
        else
            BattleUIEventHelper.AlliedUnitIsUnderAttack();
    }

    public void BuildingAttacked(ClientBuilding building)
    {
        if (!Alert(m_buildingAttacked, building))
            return;
        if (BattleEntityUtils.IsOwnEntity(building))
            BattleUIEventHelper.OurBaseIsUnderAttack();
        else
            BattleUIEventHelper.AlliedBaseIsUnderAttack();
    }

    public void UnitExplodedOnMine(ClientUnit unit)
    {
        if (Alert(ClientUnitHelper.IsWater(unit.Prototype) ? m_waterUnitOnMine : m_landUnitOnMine, unit))
            BattleUIEventHelper.OurUnitExplodedOnMine();
    }

    public void MineDetected(ClientMine mine)
    {
        // Only surfaces equal to Water count as a water mine; any other value goes to the land
        // alerts.
        if (Alert(ClientMineHelper.GetMineSurfaces(mine.Prototype) == ClientMineSurfaces.Water ? m_waterMineDetected : m_landMineDetected, mine))
            BattleUIEventHelper.MineDetected(mine);
    }

    protected override void OnUpdate()
    {
        var now = Utils.GetMilliTicks();
        RemoveExpiredEntity(now);
        foreach (var alerts in m_allAlerts)
            alerts.DestroyOneActionInfo(now);
    }

    private void CreateAlerts()
    {
        m_allyDetected = AlertsOf(m_actionAllyDetectedPrefab, m_actionAllyDetectedDuration, m_infoMessageAllyDetectedDuration, m_actionAllyDetectedRadius);
        m_enemyDetected = AlertsOf(m_actionEnemyDetectedPrefab, m_actionEnemyDetectedDuration, m_infoMessageEnemyDetectedDuration, m_actionEnemyDetectedRadius);
        (m_unitAttacked, m_buildingAttacked) = (Attacks(), Attacks());
        (m_landUnitOnMine, m_waterUnitOnMine) = (Explosions(), Explosions());
        (m_landMineDetected, m_waterMineDetected) = (Mines(), Mines());

        MinimapAlerts Attacks() =>
            AlertsOf(m_actionAttackDetectedPrefab, m_actionAttackDetectedDuration, m_infoMessageAttackDetectedDuration, m_actionAttackDetectedRadius);

        MinimapAlerts Explosions() =>
            AlertsOf(m_actionUnitExplodedOnMinePrefab, m_actionUnitExplodedOnMineDuration,
                m_infoMessageUnitExplodedOnMineDuration, m_actionUnitExplodedOnMineRadius);

        MinimapAlerts Mines() =>
            AlertsOf(m_actionMineDetectedPrefab, m_actionMineDetectedDuration, m_infoMessageMineDetectedDuration, m_actionMineDetectedRadius);
    }

    private MinimapAlerts AlertsOf(SceneObject prefab, int duration, int quietTime, float radius)
    {
        // The callback starts the red border effect and makes the ring, so MinimapAlerts needs to
        // be given neither the prefab nor the border.
        m_allAlerts.Add(new(duration, quietTime, radius, position =>
        {
            StartBorderAction(m_borderActionRed);
            return CreateActionPoint(prefab, position);
        }));
        // Each call adds one more to the list, so a second CreateAlerts would leave the first set
        // in it as well.
        return m_allAlerts[^1];
    }

    private void RemoveExpiredEntity(long now)
    {
        // Removing while looping is allowed here: a .NET Dictionary keeps its enumerator valid
        // after Remove, though not after Add.
        foreach (var (entity, quietUntil) in m_lastEnemiesDetectedTime)
            if (quietUntil <= now)
                m_lastEnemiesDetectedTime.Remove(entity);
    }

    /// <summary>True when the event is worth an announcement.</summary>
    private static bool Alert(MinimapAlerts alerts, IClientEntity entity, bool isNews = true) =>
        !ClientBattleContext.GlobalVisible && alerts.Report(entity.TransformCache.Position, Utils.GetMilliTicks(), isNews && !IsFastExecution);

    private void EnemyDetected(IEntityDetectable entity)
    {
        // An enemy never lost has no entry and gets the default 0, so it is news. One lost at
        // 50000 with a duration of 12000 is news again from 62000; before that it is still
        // reported, but as no news.
        if (!Alert(m_enemyDetected, entity, Utils.GetMilliTicks() >= m_lastEnemiesDetectedTime.GetValueOrDefault(entity)))
            return;
        if (entity.IsFogDetected)
            BattleUIEventHelper.EnemyHiddenDetected(entity);
        else
            BattleUIEventHelper.EnemyDetected(entity);
    }

    /// <summary>
    /// Each loss writes the time anew, so the quiet period counts from the last one.
    /// </summary>
    private void EnemyInvisibled(IClientEntity entity) => m_lastEnemiesDetectedTime[entity] = Utils.GetMilliTicks() + m_actionEnemyDetectedPersonalDuration;

    private void BonusBoxDetected(ClientBonusBox box)
    {
        // Here fast execution suppresses the ring as well, not just the news.
        if (IsFastExecution)
            return;
        StartBorderAction(m_borderActionGreen);
        CreateOnceAction(box.Transform.Position, m_actionBonusBoxDetectedPrefab);
    }

    private void CreateOnceAction(Vector3 position, SceneObject prefab)
    {
        var action = CreateActionPoint(prefab, position);
        if (action.GetComponentInChildren<ClipPlayer>().IsAlive(out var animation))
            animation.StartRoutine(GroundActions.AfterClips(animation, () => SceneObject.Destroy(action)));
        else
            SCDebug.Error($"newActionInfo.Animation is null (prefab name='{prefab.Name}')");
    }
}
