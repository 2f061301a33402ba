using com.stonecrow.vyr.scenes.battle.map.gai.ember.editor;
using static com.stonecrow.vyr.scenes.battle.map.gai.commands.ember.GAICommandColors;

namespace com.stonecrow.vyr.scenes.battle.map.gai.commands.ember;

[GAICommand(typeof(GAICommandArmyConditional), "Army and map", 1)]
public sealed class GAICommandArmyConditionalComponent() : GAICommandComponent<GAICommandArmyConditional>(
    "Army Conditional", c => $"B: {c.Base}, T: {c.Type}, St: {c.Subtype}, Am: {c.Amount}", color: Orange, baseOf: c => c.Base);

[GAICommand(typeof(GAICommandArmySet), "Army and map", 2)]
public sealed class GAICommandArmySetComponent() : GAICommandComponent<GAICommandArmySet>(
    "Army Set", c => $"B: {c.Base}, Int: {c.Interval}", color: Orange, baseOf: c => c.Base);

[GAICommand(typeof(GAICommandAttackSet), "Army and map", 3)]
public sealed class GAICommandAttackSetComponent() : GAICommandComponent<GAICommandAttackSet>(
    "Attack Set", c => $"B: {c.Base}, Int: {c.Interval}, T: {GAIEditorHelper.NameOfAttack(c.Type)}",
    color: Vermilion, baseOf: c => c.Base);

[GAICommand(typeof(GAICommandBonusChest), "Army and map", 4)]
public sealed class GAICommandBonusChestComponent() : GAICommandComponent<GAICommandBonusChest>(
    "Bonus Chest", c => $"Coo: ({c.X};{c.Y}), Amount: {c.Amount}, Rad: {c.Radius}, Occ: {c.Occupation}",
    color: Lime, isWhite: true, draws: true, place: (c, at) => (c.X, c.Y) = ((short)at.x, (short)at.y));

[GAICommand(typeof(GAICommandBoostAdd), "Army and map", 5)]
public sealed class GAICommandBoostComponent() : GAICommandComponent<GAICommandBoostAdd>(
    "Boost Add", c => $"Boost: {c.BoostId}, Cnt: {c.Count}, Act:{c.Activate}");

[GAICommand(typeof(GAICommandBuildingNeutral), "Army and map", 6)]
public sealed class GAICommandBuildingNeutralSetComponent() : GAICommandAbstractModelComponent<GAICommandBuildingNeutral>(
    "Building Neutral Set", c => $"T: {c.TypeId}, Coo: ({c.X:D2};{c.Y:D2}, {c.Angle}°), N: {GAIEditorHelper.NameOfBuilding(c.SideId, c.TypeId)}",
    place: (c, at) => (c.X, c.Y, c.Angle) = (at.x, at.y, 270), model: c => new(c.TypeId, c.X, c.Y, c.Angle));

[GAICommand(typeof(GAICommandBuilding), "Army and map", 7)]
public sealed class GAICommandBuildingSetComponent() : GAICommandAbstractModelComponent<GAICommandBuilding>(
    "Building Set", c => $"B: {c.Base}, T: {c.TypeId}, L: {c.Level}, Coo: ({c.X:D2};{c.Y:D2}, {c.Angle}°), S: {c.State}, N: {GAIEditorHelper.NameOfBuilding(c.SideId, c.TypeId)}",
    baseOf: c => c.Base, place: (c, at) => (c.X, c.Y, c.Angle) = (at.x, at.y, 270), model: c => new(c.TypeId, c.X, c.Y, c.Angle));

[GAICommand(typeof(GAICommandBuildingSetRestrict), "Army and map", 8)]
public sealed class GAICommandBuildingSetRestrictComponent() : GAICommandComponent<GAICommandBuildingSetRestrict>(
    "Building Set Restrict", c => $"Coo: ({c.X};{c.Y} {c.W}x{c.H})",
    color: Green, draws: true, place: (c, at) => (c.X, c.Y, c.W, c.H) = ((short)at.x, (short)at.y, 1, 1));

[GAICommand(typeof(GAICommandCheckPoint), "Army and map", 9)]
public sealed class GAICommandCheckPointComponent() : GAICommandComponent<GAICommandCheckPoint>(
    "Check Point", c => $"Type: {c.Type}, Coo: ({c.X};{c.Y}), Time: {c.Time}, Rad: {c.Radius}, Occ: {c.Occupation}, Base: {c.Base}, St: {c.UnState}, Jump: {c.JumpSide1}/{c.JumpSide2}/{c.JumpSide3}/{c.JumpSide4}",
    color: Lime, isWhite: true, draws: true, place: (c, at) => (c.X, c.Y) = ((short)at.x, (short)at.y));

[GAICommand(typeof(GAICommandConstructionSchedule), "Army and map", 10)]
public sealed class GAICommandConstructionScheduleComponent() : GAICommandComponent<GAICommandConstructionSchedule>(
    "Construction Schedule", c => $"Base: {c.Base}, Int: {c.Interval}, St: {c.State}, Tick: {c.Tick}", color: Yellow, baseOf: c => c.Base);

[GAICommand(typeof(GAICommandConstruction), "Army and map", 11)]
public sealed class GAICommandConstructionSetComponent() : GAICommandAbstractModelComponent<GAICommandConstruction>(
    "Construction Set", c => $"B: {c.Base}, Ty: {c.TypeId}, L: {c.Level}, Coo: ({c.X:D2};{c.Y:D2}, {c.Angle}°), S: {c.State}, Ti: {c.Tick}, N: {GAIEditorHelper.NameOfBuilding(c.SideId, c.TypeId)}",
    baseOf: c => c.Base, place: (c, at) => (c.X, c.Y, c.Angle) = (at.x, at.y, 270), model: c => new(c.TypeId, c.X, c.Y, c.Angle));

[GAICommand(typeof(GAICommandDeployMode), "Army and map", 12)]
public sealed class GAICommandDeployModeComponent() : GAICommandComponent<GAICommandDeployMode>(
    "Deploy Mode", c => $"T: {c.Time}");

[GAICommand(typeof(GAICommandExplosion), "Army and map", 13)]
public sealed class GAICommandExplosionComponent() : GAICommandComponent<GAICommandExplosion>(
    "Explosion", c => $"Coo: ({c.X};{c.Y}), W: {c.Weapon}", color: Amber, draws: true, place: (c, at) => (c.X, c.Y) = (at.x, at.y));

[GAICommand(typeof(GAICommandFlag), "Army and map", 14)]
public sealed class GAICommandFlagComponent() : GAICommandComponent<GAICommandFlag>(
    "Flag Set", c => $"Coo: ({c.X};{c.Y}), Bonus: {c.Bonus}, Sight: {c.Sight}, Att: {c.Attack}, CP: {c.Cp}, T: {c.Taken}, Str: {c.Title}/{c.Hint}",
    color: Lime, isWhite: true, draws: true, place: (c, at) => (c.X, c.Y) = (at.x, at.y));

[GAICommand(typeof(GAICommandFogOpener), "Army and map", 15)]
public sealed class GAICommandFogOpenerComponent() : GAICommandComponent<GAICommandFogOpener>(
    "Fog Opener", c => $"Coo: ({c.X};{c.Y} {c.W}x{c.H}), Sec: {c.Tick}",
    color: Amber, draws: true, place: (c, at) => (c.X, c.Y, c.W, c.H) = (at.x, at.y, 1, 1));

[GAICommand(typeof(GAICommandFogOpenerRemove), "Army and map", 16)]
public sealed class GAICommandFogOpenerRemoveComponent() : GAICommandComponent<GAICommandFogOpenerRemove>(
    "Fog Opener Remove", c => $"Coo: ({c.X};{c.Y})", color: Amber, place: (c, at) => (c.X, c.Y) = (at.x, at.y));

[GAICommand(typeof(GAICommandGatherArea), "Army and map", 17)]
public sealed class GAICommandGatherAreaComponent() : GAICommandComponent<GAICommandGatherArea>(
    "Gather Area Set", c => $"Zone: ({c.X:D2};{c.Y:D2}, {c.W}x{c.H}), T: {c.Type}, St: {c.Subtype}",
    color: Lilac, draws: true, place: (c, at) => (c.X, c.Y, c.W, c.H) = (at.x, at.y, 1, 1));

[GAICommand(typeof(GAICommandGatherPoint), "Army and map", 18)]
public sealed class GAICommandGatherPointComponent() : GAICommandComponent<GAICommandGatherPoint>(
    "Gather Point Set", c => $"B: {c.Base}, Coo: ({c.X};{c.Y})",
    color: Lilac, baseOf: c => c.Base, draws: true, place: (c, at) => (c.X, c.Y) = (at.x, at.y));

[GAICommand(typeof(GAICommandGold), "Army and map", 19)]
public sealed class GAICommandGoldComponent() : GAICommandComponent<GAICommandGold>(
    "Resources Set", c => c.Gold >= 1 ? $"+{c.Gold}" : $"{c.Gold}");

[GAICommand(typeof(GAICommandHealth), "Army and map", 20)]
public sealed class GAICommandHealthComponent() : GAICommandComponent<GAICommandHealth>(
    "Health", c => $"H: {c.Health}");

[GAICommand(typeof(GAICommandKillBonus), "Army and map", 21)]
public sealed class GAICommandKillBonusComponent() : GAICommandComponent<GAICommandKillBonus>(
    "Kill Bonus", c => $"KillBonus: {c.KillBonus}", color: Lime);
