namespace com.stonecrow.vyr.scenes.battle.gui.minimap;

// Rings where something happens, and the announcements that go with them.
public sealed partial class GUIBattleMinimapRenderer
{
    [FromTemplate] private SceneObject m_actionAllyDetectedPrefab = null!, m_actionEnemyDetectedPrefab = null!, m_actionAttackDetectedPrefab = null!;
    [FromTemplate] private SceneObject m_actionBonusBoxDetectedPrefab = null!, m_actionUnitExplodedOnMinePrefab = null!, m_actionMineDetectedPrefab = null!;

    /// <summary>For how many milliseconds an enemy that was lost from sight is no news.</summary>
    [FromTemplate] private int m_actionEnemyDetectedPersonalDuration = 12000;

    private readonly Dictionary<IClientEntity, long> m_lastEnemiesDetectedTime = new(300);
    private MinimapAlerts[] m_allAlerts = [];
    private MinimapAlerts m_allyDetected = null!, m_enemyDetected = null!, m_unitAttacked = null!, m_buildingAttacked = null!;
    private MinimapAlerts m_landUnitOnMine = null!, m_waterUnitOnMine = null!, m_landMineDetected = null!, m_waterMineDetected = null!;

    public void OurHiddenUnitDetected(ClientUnit unit)
    {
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
        if (Alert(ClientMineHelper.GetMineSurfaces(mine.Prototype) == ClientMineSurfaces.Water ? m_waterMineDetected : m_landMineDetected, mine))
            BattleUIEventHelper.MineDetected(mine);
    }

    protected override void OnUpdate()
    {
        var now = Utils.GetMilliTicks();
        foreach (var (entity, quietUntil) in m_lastEnemiesDetectedTime)
            if (quietUntil <= now)
                m_lastEnemiesDetectedTime.Remove(entity);
        foreach (var alerts in m_allAlerts)
            alerts.DestroyOneActionInfo(now);
    }

    private void CreateAlerts() => m_allAlerts =
    [
        m_allyDetected = AlertsOf(m_actionAllyDetectedPrefab), m_enemyDetected = AlertsOf(m_actionEnemyDetectedPrefab),
        m_unitAttacked = AlertsOf(m_actionAttackDetectedPrefab), m_buildingAttacked = AlertsOf(m_actionAttackDetectedPrefab),
        m_landUnitOnMine = AlertsOf(m_actionUnitExplodedOnMinePrefab), m_waterUnitOnMine = AlertsOf(m_actionUnitExplodedOnMinePrefab),
        m_landMineDetected = AlertsOf(m_actionMineDetectedPrefab), m_waterMineDetected = AlertsOf(m_actionMineDetectedPrefab),
    ];

    private MinimapAlerts AlertsOf(SceneObject prefab) => new(position =>
    {
        StartBorderAction(m_borderActionRed);
        return CreateActionPoint(prefab, position);
    });

    /// <summary>True when the event is worth an announcement.</summary>
    private static bool Alert(MinimapAlerts alerts, IClientEntity entity, bool isNews = true) =>
        !ClientBattleContext.GlobalVisible && alerts.Report(entity.TransformCache.Position, Utils.GetMilliTicks(), isNews && !IsFastExecution);

    private void EnemyDetected(IEntityDetectable entity)
    {
        if (!Alert(m_enemyDetected, entity, Utils.GetMilliTicks() >= m_lastEnemiesDetectedTime.GetValueOrDefault(entity)))
            return;
        if (entity.IsFogDetected)
            BattleUIEventHelper.EnemyHiddenDetected(entity);
        else
            BattleUIEventHelper.EnemyDetected(entity);
    }

    private void EnemyInvisibled(IClientEntity entity) => m_lastEnemiesDetectedTime[entity] = Utils.GetMilliTicks() + m_actionEnemyDetectedPersonalDuration;

    private void BonusBoxDetected(ClientBonusBox box)
    {
        if (IsFastExecution)
            return;
        StartBorderAction(m_borderActionGreen);
        var action = CreateActionPoint(m_actionBonusBoxDetectedPrefab, box.Transform.Position);
        if (action.GetComponentInChildren<ClipPlayer>().IsAlive(out var animation))
            animation.StartRoutine(GroundActions.AfterClips(animation, () => SceneObject.Destroy(action)));
        else
            SCDebug.Error($"newActionInfo.Animation is null (prefab name='{m_actionBonusBoxDetectedPrefab.Name}')");
    }
}
