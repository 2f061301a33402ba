namespace com.stonecrow.vyr.entities.battle;

/// <summary>An object hit by an impact and its distance from the point of impact.</summary>
public readonly record struct DynamicDamage(Dynamic Dyn, int Dist);
