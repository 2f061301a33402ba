/*
 * Tells whether a battle's orders are left alone, recorded or reproduced.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice;

public enum AICommandLoggerType : byte { Disabled, Recording, Reproduction }
