/*
 * Names every standard voice line that a unit can speak in battle. VoiceLines sorts these members
 * by occasion and arm, and the player hands the chosen one to AudioHelper.
 */
namespace com.stonecrow.vyr.sounds;

public partial class AudioFile
{
    /// <summary>
    /// The first member has the value zero and is a real line, so "no line" has to be a null
    /// BattleVoice and never the default value.
    /// </summary>
    public enum BattleVoice
    {
        ItemInfSelectLight, ItemInfSelectHeavy, ItemInfSelectSpec, ItemInfSelectSpecHide, ItemInfSelectFew, ItemInfSelectFewSpec,
        ItemInfStopActionLight, ItemInfStopActionHard, ItemInfHoldPosition, ItemInfPatrol, ItemInfAttackInFlagArea, ItemInfAttackOutArea,
        ItemInfAttackAreaLight, ItemInfAttackAreaHard, ItemInfMoveInFlagArea, ItemInfMoveLight, ItemInfMoveHard, ItemInfMoveSpecHide,
        ItemInfDamageFromMine, ItemInfDamageFromArtillery, ItemInfDamageFromAir, ItemInfDamageFromGasGranade, ItemInfDamageFromAny,
        /// <summary>
        /// ItemInfFlagCaptured is spoken by aircraft too.
        /// </summary>
        ItemInfDamageFromFire, ItemInfFlagCaptured, ItemInfContainerDetected, ItemInfFogDetected, ItemInfShieldDetected, ItemInfEnemySpottedInf,
        /// <summary>
        /// ItemInfEnemySpottedSniper also serves ships and vehicles.
        /// </summary>
        ItemInfEnemySpottedVeh, ItemInfEnemySpottedAvia, ItemInfEnemySpottedNaval, ItemInfEnemySpottedBld, ItemInfEnemySpottedSniper,
        ItemInfEnemySpottedSpecHide, ItemInfUnderAttack, ItemInfEnemyUnitDestroyedInf, ItemInfEnemyUnitDestroyedVeh, ItemInfEnemyUnitDestroyedAvia,
        ItemInfEnemyUnitDestroyedNaval, ItemInfEnemyUnitDestroyedBld, ItemVehSelectHammer, ItemVehSelectFortress, ItemVehSelectTyphoon,
        ItemVehSelectZeus, ItemVehSelectTorrent, ItemVehSelectShield, ItemVehSelectCoyote, ItemVehSelectMammoth, ItemVehSelectChameleon,
        /// <summary>
        /// ItemVehSelectArmodillo answers for UNIT_ID_ARMADILLO, and ItemVehSelectChameleon above
        /// for UNIT_ID_FOG.
        /// </summary>
        ItemVehSelectArmodillo, ItemVehSelectJaguar, ItemVehSelectPorcupine, ItemVehSelectFew, ItemVehMoveLight, ItemVehMoveHard,
        ItemVehAttackInAreaLight, ItemVehAttackInAreaHard, ItemVehAttackOutArea, ItemVehMoveInFlagArea, ItemVehAttackInFlagArea, ItemVehAttackArea,
        ItemVehPatrol, ItemVehHoldPosition, ItemVehSiegeMode, ItemVehStopActionLight, ItemVehStopActionHard, ItemVehActivateShield,
        ItemVehScanningMines, ItemVehActivateFog, ItemVehDeployingMines, ItemVehEnemyUnitDestroyedInf, ItemVehEnemyUnitDestroyedVeh,
        ItemVehEnemyUnitDestroyedAvia, ItemVehEnemyUnitDestroyedNaval, ItemVehEnemyUnitDestroyedBld, ItemVehUnderAttack, ItemVehEnemyUnitSpottedInf,
        ItemVehEnemyUnitSpottedVeh, ItemVehEnemyUnitSpottedAvia, ItemVehEnemyUnitSpottedNaval, ItemVehEnemyUnitSpottedBld,
        /// <summary>
        /// ItemVehEnemyUnitSpottedMine is also what infantry and aircraft say of a mine; only ships
        /// have another line for it.
        /// </summary>
        ItemVehEnemyUnitSpottedMine, ItemVehShieldDetected, ItemVehFogDetected, ItemVehContainerDetected, ItemVehFlagCapture, ItemVehDamageFromMine,
        /// <summary>
        /// ItemVehDamageFromHeavyInf is the vehicles' entry for DamageFrom.GasGranade, that is, for
        /// shells fired by infantry.
        /// </summary>
        ItemVehDamageFromArtillery, ItemVehDamageFromAir, ItemVehDamageFromHeavyInf, ItemVehDamageFromAny, ItemVehCriticalDamage,
        ItemNavSelectBattlecruiser, ItemNavSelectDestroyera, ItemNavSelectAmphibian, ItemNavSelectBarracuda, ItemNavSelectAlligator,
        ItemNavSelectCayman, ItemNavSelectFew, ItemNavMoveLight, ItemNavMoveHard, ItemNavAttackAreaLight, ItemNavAttackAreaHard,
        /// <summary>
        /// Of the two Barracuda attack lines, Strike answers an attack on an area and Torped an
        /// attack on a point within range.
        /// </summary>
        ItemNavAttackOutAreea, ItemNavAttackInFlagArea, ItemNavAttackBarracudaStrike, ItemNavAttackBarracudaTorped, ItemNavMoveInFlagArea,
        /// <summary>
        /// ItemNavStopActionLight is used at rest and in a fight.
        /// </summary>
        ItemNavPatrol, ItemNavHoldPosition, ItemNavStopActionLight, ItemNavEnemyUnitDestroyedInf, ItemNavEnemyUnitDestroyedVeh,
        ItemNavEnemyUnitDestroyedNaval, ItemNavEnemyUnitDestroyedBld, ItemNavEnemyUnitDestroyedAvia, ItemNavEnemySpottedInf, ItemNavEnemySpottedVeh,
        ItemNavEnemySpottedAvia, ItemNavEnemySpottedNaval, ItemNavEnemySpottedBld, ItemNavEnemySpottedMine, ItemNavFlagCapture, ItemNavUnderAttack,
        /// <summary>
        /// ItemNavDamageFromAny covers every source of damage to a ship except mines.
        /// </summary>
        ItemNavDamageFromMine, ItemNavDamageFromAny, ItemNavCriticalDamage, ItemAviaSelectHelicopter, ItemAviaSelectFighter, ItemAviaSelectBomber,
        ItemAviaSelectFew, ItemAviaStopAction, ItemAviaMoveLight, ItemAviaMoveHard, ItemAviaAttackAreaLight, ItemAviaAttackAreaHard,
        /// <summary>
        /// ItemAviaEnemyUnitDestroyed is said whatever kind of enemy was destroyed. The name of
        /// ItemAviaHit is also its key in the table of group lines, so renaming it changes the
        /// lookup.
        /// </summary>
        ItemAviaAttackOutAreea, ItemAviaEnemyUnitDestroyed, ItemAviaHit, ItemAviaEnemySpotted, ItemAviaEnemySpottedAvia, ItemAviaCriticalDamage,
        /// <summary>
        /// The names of ItemAviaLowFuel and ItemAviaChangingLocation are keys in the same way.
        /// </summary>
        ItemAviaLowFuel, ItemAviaChangingLocation, ItemAviaTakingOff, ItemAviaPatrol, ItemAviaBomberAfterBombing, ItemAviaAttackHoldPosition,
        ItemAviaLoading, ItemAviaCriticalLanding,
    }
}
