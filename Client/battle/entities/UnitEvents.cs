/*
 * Declares a small interface for each thing that a unit's components can be told, so that a
 * component implements just those it reacts to. All of them extend IUnitComponent, which lets one
 * ComponentEventExecutor over that base serve them and skip a component for events it doesn't
 * implement.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.components;

// What a unit tells the components on the root of its model, in the order in which they are attached.
public interface IUnitComponent : IEntityComponent;

public interface IUnitBirth : IUnitComponent
{
    /// <summary>
    /// The trainer may be null here, whereas ToTrainingCompleted takes one that isn't.
    /// </summary>
    void ToBirth(ClientBuilding? trainer);
}

/// <summary>
/// These return an answer, which fits the executor's Test: it stops at the first component that
/// says true.
/// </summary>
public interface IUnitTestVisable : IUnitComponent
{
    bool TestCameraVisible();

    bool TestVisible();
}

public interface IUnitTrainingComplete : IUnitComponent
{
    void ToTrainingCompleted(ClientBuilding trainer);
}

public interface IUnitMovableEngine : IUnitComponent
{
    void ToMove();
}

public interface IUnitIdlingEngine : IUnitComponent
{
    void ToIdle();
}

public interface IUnitJumpingEngine : IUnitComponent
{
    void ToJump();
}

public interface IUnitRotatableEngine : IUnitComponent
{
    void ToRotate(float angle);
}

public interface IUnitActable : IUnitComponent
{
    void ToAction();
}

public interface IUnitSpecToMode : IUnitComponent
{
    void ToSpecMode(int duration);
}

public interface IUnitSpecFromMode : IUnitComponent
{
    void FromSpecMode(int duration);
}

public interface IUnitLiftable : IUnitComponent
{
    void ToTakeoff();
}

public interface IUnitOutlanderMode : IUnitComponent
{
    void ToOutlanderMode();
}

public interface IUnitNativeLandMode : IUnitComponent
{
    void ToNativeLandMode();
}

public interface IUnitTaskChangeable : IUnitComponent
{
    void OnTaskChanged(ClientUnitTaskType taskType);
}

public interface IUnitVisable : IUnitComponent
{
    void BecameVisible();

    void BecameInvisible();
}

public interface IUnitDying : IUnitComponent
{
    /// <summary>
    /// The cause can be negative: SELF_DESTRUCTION is -2 and Evacuate -1, so it can't serve
    /// directly as an array index.
    /// </summary>
    void ToDeath(ClientDamageType deathType);
}

public interface IUnitErasable : IUnitComponent
{
    void ToErase();
}
