/*
 * Keeps the orders of a building that trains units and the larvas that show them.
 * UnitTrainingQueuePut adds an order, UnitTrainingStart picks the type to train, and
 * UnitTrainingCompleted or UnitTrainingCancel ends it. Completed larvas wait until
 * TryDispossessUnit hands them out one by one, so a new training can begin while the old larvas
 * still fill the trainer engine. The queue, m_trainingQueueIndex and the UnitTraining state depend
 * on each other and have to be changed together.
 */
using State = com.stonecrow.vyr.scenes.battle.entities.ClientBuildingStates;

namespace com.stonecrow.vyr.scenes.battle.entities;

// The queue of units, the larvas (units that stand in the building while they are trained) and the rally point.
public sealed partial class ClientBuilding
{
    /// <summary>
    /// Stands for a type that isn't listed and, in m_trainingQueueIndex, for no training in
    /// progress.
    /// </summary>
    private const int NotInQueue = -1;

    private readonly List<UnitTrainingQueueItem> m_trainingQueue = [], m_tryTrainingQueue = [];
    private readonly Queue<IUnitTrainingLarva> m_unitTrainingLarvas = [];
    /// <summary>
    /// The place in m_trainingQueue of the type being trained. It has to move along when an item
    /// before it goes.
    /// </summary>
    private int m_trainingQueueIndex = NotInQueue;
    private float m_trainingProgress;
    private Point2i m_rallyPointCell;
    private Vector3 m_rallyPoint;

    /// <summary>One item a type, in the order in which the types were first ordered.</summary>
    public List<UnitTrainingQueueItem> UnitTrainingQueue => Live(m_trainingQueue);

    /// <summary>What the player has ordered and the battle hasn't confirmed yet.</summary>
    public List<UnitTrainingQueueItem> UnitTryTrainingQueue => Live(m_tryTrainingQueue);

    public int TrainingQueueIndex => Live(m_trainingQueueIndex);

    public float UnitTrainingProgress => Live(m_trainingProgress);

    public bool IsUnitTrainingDisabled => Live(Has(State.UnitTrainingDisable));

    /// <summary>
    /// Needs a waiting larva: Peek throws on an empty queue.
    /// </summary>
    public IUnitTrainingLarva UnitTrainingLarva => Live(m_unitTrainingLarvas).Peek();

    public BuildingTrainerEngine? TrainerEngine { get; private set; }

    public UnitType? TrainedUnit
    {
        get
        {
            // An index of -1 passes this check and gives null below; one beyond the end means that
            // queue and index have come apart.
            if (TrainingQueueIndex >= m_trainingQueue.Count)
                SCDebug.Fail(
                    $"Invalid index queue training (m_trainingQueueIndex={m_trainingQueueIndex}, m_trainingQueue.Count={m_trainingQueue.Count}, building={this})");
            return m_trainingQueueIndex == NotInQueue ? null : m_trainingQueue[m_trainingQueueIndex].Prototype;
        }
    }

    public bool IsSetRallyPoint => Live(Has(State.RallyPointIsSet));

    public Point2i RallyPointCell => Live(m_rallyPointCell);

    public Vector3 RallyPoint => Live(m_rallyPoint);

    public void UnitTryTrainingQueuePut(UnitType unitType, int count)
    {
        CheckAlive(State.Active);
        ChangeCount(m_tryTrainingQueue, unitType, count);
    }

    public void UnitTryTrainingQueueRemove(UnitType unitType, int count)
    {
        CheckAlive(State.Active);
        // An unlisted type is skipped, because ChangeCount would otherwise add an item with a
        // negative count.
        if (IndexOf(m_tryTrainingQueue, unitType) != NotInQueue)
            ChangeCount(m_tryTrainingQueue, unitType, -count);
    }

    public void UnitTrainingQueuePut(UnitType unitType, int count)
    {
        CheckAlive(State.Active);
        Touch();
        // Read before the queue changes. The first order switches UnitTraining on, and
        // TryUnitTrainingQueueCompleted switches it off with the last one, so the state is on
        // while the queue holds something.
        var isFirst = !Has(State.UnitTraining);
        SCDebug.Assert(!isFirst || m_trainingQueue.Count == 0);
        ChangeCount(m_trainingQueue, unitType, count);
        if (isFirst)
            SetUnitTraining(true);
        DoChanged(ClientBuildingChanges.TrainingQueue);
    }

    public void UnitTrainingQueueRemove(UnitType unitType)
    {
        CheckAlive(State.Active);
        Touch();
        // While trained units wait to leave, the removal isn't forcible and their larvas stay.
        // Otherwise, taking out the last unit of the type in training also destroys its larvas.
        if (InternalUnitTrainingQueueRemove(unitType, !Has(State.UnitLeaving)) == NotInQueue)
            SCDebug.Fail($"buildingPrototypeId={m_prototype.Id}, unitPrototypeId={unitType.Id}, m_states={m_states}");
        TryUnitTrainingQueueCompleted();
        DoChanged(ClientBuildingChanges.TrainingQueue);
    }

    public void UnitTrainingStart(UnitType unitType)
    {
        CheckAlive(State.Active, State.Processing);
        // The type must have been queued before; starting doesn't add it.
        m_trainingQueueIndex = IndexOf(m_trainingQueue, unitType);
        SCDebug.Assert(m_trainingQueueIndex != NotInQueue);
        Touch();
        m_trainingProgress = 0;
        // If larvas of the last order still stand in the engine, it isn't started now.
        // TryDispossessUnit does that when the last of them has gone.
        if (m_unitTrainingLarvas.Count == 0)
            TrainerEngineStart(unitType);
        DoChanged(ClientBuildingChanges.States);
    }

    public void UnitTrainingProgressChanged(float progress)
    {
        CheckTraining();
        m_trainingProgress = progress;
    }

    public void UnitTrainingCancel(UnitType unitType)
    {
        CheckTraining();
        SCDebug.Assert(TrainedUnit == unitType);
        Touch();
        // Stops the training but leaves the queue as it is; the order itself goes through
        // UnitTrainingQueueRemove.
        InternalUnitTrainingCancel(true);
        DoChanged(ClientBuildingChanges.States);
    }

    public void UnitTrainingCompleted(UnitType unitType)
    {
        CheckTraining();
        SCDebug.Assert(m_trainingQueue.Count > 0);
        Touch();
        // Saved for the check at the end, since the removal and the stop below both change the
        // index.
        var trained = m_trainingQueueIndex;
        // Not forcible, because the larvas are finished units now and must survive even if this
        // was the last one of its type.
        var removed = InternalUnitTrainingQueueRemove(unitType, false);
        InternalUnitTrainingStop();
        // Without an engine there are no larvas, and so nothing that has to leave.
        if (TrainerEngine != null)
        {
            Set(State.UnitLeaving, true);
            TrainerEngine.PlayTrainingEnd();
            foreach (var larva in m_unitTrainingLarvas)
                larva.TrainingCompleted(this);
        }
        m_workMethodCaller.ChangeState(WorkMethodCallerState.UnitTrainingEnd);
        // Comes after the removal: for a queue of one unit, the item goes, the index becomes -1
        // and here UnitTraining ends.
        TryUnitTrainingQueueCompleted();
        DoChanged(ClientBuildingChanges.TrainingQueue);
        SCDebug.AssertFmt(trained == removed, "m_trainingQueueIndex={0}, trainingQueueIndex={1}", trained, removed);
    }

    public void UnitTrainingDisable(bool disable)
    {
        CheckAlive(State.Active);
        Set(State.UnitTrainingDisable, disable);
    }

    /// <summary>Hands out the next larva, if one waits; after the last one those of the next order take their place.</summary>
    public IUnitTrainingLarva? TryDispossessUnit(Transform unitParent)
    {
        CheckAlive(State.Active);
        if (m_unitTrainingLarvas.TryDequeue(out var larva))
        {
            Set(State.UnitLeaving, false);
            // Passing true keeps the larva where it stands in the world while its parent changes.
            larva.TransformCache.SetParent(unitParent, true);
        }
        // The engine stays as it is until the last larva has left.
        if (m_unitTrainingLarvas.Count > 0)
            return larva;
        // A training started in the meantime has set the index already, so its larvas are made
        // now. With no training the engine is halted and hidden.
        if (TrainedUnit is { } next)
            TrainerEngineStart(next);
        else
            DisableTrainerEngine();
        return larva;
    }

    public void SetRallyPoint(Point2i cell, Vector3 point)
    {
        StoreRallyPoint(true, cell, point);
        DoChanged(ClientBuildingChanges.RallyPoint);
    }

    public void ResetRallyPoint()
    {
        StoreRallyPoint(false, default, default);
        DoChanged(ClientBuildingChanges.States);
    }

    private static int IndexOf(List<UnitTrainingQueueItem> queue, UnitType unitType)
    {
        for (var i = 0; i < queue.Count; i++)
            if (queue[i].Prototype == unitType)
                return i;
        return NotInQueue;
    }

    /// <summary>An item comes with its first unit and goes with its last.</summary>
    private static void ChangeCount(List<UnitTrainingQueueItem> queue, UnitType unitType, int change)
    {
        // An unlisted type counts as 0. From 3 units, a change of -1 leaves 2 in the same place;
        // from 1 it leaves 0 and the item is removed, which moves later items forward.
        var index = IndexOf(queue, unitType);
        var count = (index == NotInQueue ? 0 : queue[index].Count) + change;
        SCDebug.AssertFmt(count >= 0, "count={0}, unitPrototypeId={1}", count, unitType.Id);
        if (index == NotInQueue)
            queue.Add(new(unitType, count));
        else if (count > 0)
            queue[index] = new(unitType, count);
        else
            queue.RemoveAt(index);
    }

    private void StoreRallyPoint(bool isSet, Point2i cell, Vector3 point)
    {
        CheckAlive();
        Touch();
        (m_rallyPointCell, m_rallyPoint) = (cell, point);
        Set(State.RallyPointIsSet, isSet);
    }

    /// <summary>
    /// Training has to be under way and the building must not be in construction or upgrade.
    /// </summary>
    private void CheckTraining() => CheckAlive(State.Active | State.UnitTraining, State.Processing);

    private void SetUnitTraining(bool on)
    {
        Set(State.UnitTraining, on);
        SetIndicatorIfOwn(ClientBuildingIndicators.UnitTrainingBar, on);
    }

    private void TryUnitTrainingQueueCompleted()
    {
        if (m_trainingQueue.Count == 0)
            SetUnitTraining(false);
    }

    /// <summary>Takes one unit out and gives the place of its item.</summary>
    private int InternalUnitTrainingQueueRemove(UnitType unitType, bool forcibly)
    {
        var index = IndexOf(m_trainingQueue, unitType);
        if (index == NotInQueue)
            return index;
        // Read before ChangeCount, which may remove the item. If the trained type itself goes, the
        // training stops; if an earlier one goes, the index follows. With A once and B twice and B
        // in training at 1, removing A leaves B at 0 and the index becomes 0. The result is the
        // place before the removal, or NotInQueue.
        var isLast = m_trainingQueue[index].Count == 1;
        ChangeCount(m_trainingQueue, unitType, -1);
        if (isLast && index == m_trainingQueueIndex)
            InternalUnitTrainingCancel(forcibly);
        else if (isLast && index < m_trainingQueueIndex)
            m_trainingQueueIndex--;
        return index;
    }

    private void InternalUnitTrainingCancel(bool forcibly)
    {
        // A forcible cancel also throws away the larvas and hides the engine. Otherwise just the
        // index and progress are reset, as after a completed unit.
        if (forcibly)
        {
            Set(State.UnitLeaving, false);
            DestroyTrainingUnitLarva();
            DisableTrainerEngine();
            m_workMethodCaller.ChangeState(WorkMethodCallerState.UnitTrainingCancel);
        }
        InternalUnitTrainingStop();
    }

    private void InternalUnitTrainingStop() => (m_trainingQueueIndex, m_trainingProgress) = (NotInQueue, 0);

    private void TrainerEngineStart(UnitType unitType)
    {
        // UnitTraining must be on, so the queue has to be filled before the engine starts.
        CheckStates(State.UnitTraining, State.UnitTraining);
        m_workMethodCaller.ChangeState(WorkMethodCallerState.UnitTrainingStart);
        CreateTrainerEngine();
        // A building may have no engine; its work animation has been told above, but no larvas
        // appear.
        if (TrainerEngine == null)
            return;
        // Larvas have to be shown once to be created.
        TrainerEngine.UnitAnchorGameObjectCache.SetActive(true);
        TrainerEngine.PlayTrainingStart();
        // One trained order can yield several units, each with a larva of its own.
        for (var i = 0; i < unitType.Create_count; i++)
            CreateLarva(unitType, TrainerEngine.UnitAnchor);
        // Ends the brief showing: for a hidden building the anchor is switched off again.
        TrainerEngine.UnitAnchorGameObjectCache.SetActive(IsVisible);
    }

    private void CreateLarva(UnitType unitType, Transform anchor)
    {
        // A unit that fails is logged and the rest are still created. The larva is queued last, so
        // the queue gets those that were set up completely.
        try
        {
            IUnitTrainingLarva larva = BattlePrefabHelper.CreateUnit(unitType, new InstantiateLocation(anchor), m_side);
            larva.TransformCache.LocalPosition = Vector3.Zero;
            larva.TransformCache.LocalRotation = Quaternion.Identity;
            larva.PreInitiate(m_side, unitType);
            larva.TrainingInitiate();
            m_unitTrainingLarvas.Enqueue(larva);
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
        }
    }

    private void CreateTrainerEngine()
    {
        // Made at the first training and then reused; building types without the prefab go
        // without.
        if (TrainerEngine != null || m_prefabSettings.TrainerEnginePrefab == null)
            return;
        var model = SceneObject.Clone(m_prefabSettings.TrainerEnginePrefab, Transform, false);
        (TrainerEngine, var error) = EmberUtils.GetComponentOnce<BuildingTrainerEngine>(model, GetterComponentOption.StrictlyRequired);
        if (error == null)
            TrainerEngine!.Initiate();
        else
            SCDebug.ErrorContext($"Trainer Engine prefab::{error.Message} (buildingPrototypeId={m_prototype.Id}, buildingName='{m_prototype.ModelName}', "
                + $"gameObjectName='{error.SceneObject.Name}')", model);
    }

    private void DisableTrainerEngine()
    {
        if (TrainerEngine == null)
            return;
        // Halts and hides the engine but keeps it for the next training.
        TrainerEngine.StopAllAnimations();
        TrainerEngine.UnitAnchorGameObjectCache.SetActive(false);
    }

    private void DestroyTrainingUnitLarva()
    {
        // Each larva is taken from the queue before it is destroyed, so none that is gone can be
        // handed out.
        while (m_unitTrainingLarvas.TryDequeue(out var larva))
            BattlePrefabHelper.DestroyUnit(larva);
    }
}
