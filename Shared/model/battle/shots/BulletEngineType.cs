namespace com.stonecrow.vyr.entities.battle;

/// <summary>The flight styles with which the view draws shots.</summary>
public enum BulletEngineType
{
    Linear = 0,
    Ballistic = 1,
    Ballistic_High = 2,
    SelfDirected = 3,
}
