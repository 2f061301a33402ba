/*
 * Gives each battle one ImpactTargets, which its impacts share.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class Battle
{
    internal ImpactTargets Impacts { get; } = new();
}
