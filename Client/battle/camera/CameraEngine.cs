namespace com.stonecrow.vyr.scenes.battle;

public enum BattlefieldCameraStopMovementStyle : byte { NotMoving, MoveToTarget, Whatever }

public enum BattlefieldCameraMovementMeasure : byte { BySystemTime, ByLogicTick }
