/*
 * Wraps orders from AICommandHelper with the feedback the player gets at once, without waiting for
 * the battle to act on them. Moves and attacks take the touched world point: the nearest map cell
 * goes into the order, while the point itself places marks and picks voices. ForcedMoveDisable
 * ties two methods together: a refused plain move schedules a delayed denial sound, and
 * OnShortTapBegan stops it when a second tap follows.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.utils;

/// <summary>Sends the everyday orders, and answers them at once with a mark, a sound and a voice.</summary>
public static class AICommandVisualizerHelper
{
    /// <summary>Set by a tutorial that teaches the assault.</summary>
    public static bool ForcedMoveDisable { get; set; }

    public static void SendSelectedUnitsMove(UnitMoveStyle moveStyle, UnitSpeedMoveStyle speedMoveStyle, UnitReachStyle reachStyle, Vector3 goal)
    {
        var isAssault = moveStyle == UnitMoveStyle.Assault;
        // Assaults always pass. For a plain move the sound's delay is the double tap time turned
        // from milliseconds into seconds, so 300 would give 0.3; the cast to float keeps the
        // fraction.
        if (!isAssault && ForcedMoveDisable)
        {
            // Late enough for the second tap of an assault to take it back.
            AudioHelper.PlaySound(AudioFile.BattleGUI.ItemActionDenied, 1, (float)GestureManager.DoubleTapDuration / Utils.MillisecondsPerSecond);
            VyrVibro.NotifyError();
            return;
        }
        // The order goes first, so if it throws, no mark or sound claims that the units are on
        // their way.
        AICommandHelper.SendSelectedUnitsMove(NearestMapCell(goal), moveStyle, speedMoveStyle, reachStyle);
        Effects.CreateMoveLine(goal, isAssault ? Prefabs.UnitAssaultMoveLine : Prefabs.UnitNormalMoveLine, Selection.SelectedUnits);
        // The prefab names run against the look of it: MoveTap belongs to the assault,
        // ForcedMoveTap to the plain move.
        Effects.CreateAction(isAssault ? Prefabs.MoveTap : Prefabs.ForcedMoveTap, goal);
        Play(isAssault ? AudioFile.BattleGUI.ItemIntAssaultMove : AudioFile.BattleGUI.ItemIntMove);
        Voices.TryPlayMoveVoiceToSelectedUnits(goal);
    }

    public static void SendSelectedUnitsAttackToUnit(ClientUnit target, UnitSpeedMoveStyle speedMoveStyle, Vector3 goal)
    {
        AICommandHelper.SendSelectedUnitsAttack(target, NearestMapCell(goal), speedMoveStyle);
        target.ShowHealthBar();
        // The line gets the unit itself rather than the touched point, because a unit may move on;
        // for a building the point is enough.
        Effects.CreateMoveLine(target, Prefabs.UnitAssaultMoveLine, Selection.SelectedUnits);
        // The mark is given the target's transform as well, and its lifetime is tied to the
        // target. CreateAction may yield null, and then there is nothing to tie.
        Effects.CreateAction(Prefabs.AttackUnitTap, target.TransformCache.Position, target.TransformCache)?.SyncLifeTimeToUnitOrBuilding(target);
        SoundAttack(goal);
    }

    public static void SendSelectedUnitsAttackToBuilding(ClientBuilding target, UnitSpeedMoveStyle speedMoveStyle, Vector3 goal)
    {
        AICommandHelper.SendSelectedUnitsAttack(target, NearestMapCell(goal), speedMoveStyle);
        target.ShowHealthBar();
        Effects.CreateMoveLine(goal, Prefabs.UnitAssaultMoveLine, Selection.SelectedUnits);
        if (Effects.CreateAction(Prefabs.AttackBuildingTap, target.TransformCache.Position) is { } aim)
        {
            aim.SyncLifeTimeToUnitOrBuilding(target);
            // The mark is scaled to the building's size in cells, so that it frames a large
            // building as well as a small one.
            aim.CachedGameObject.GetComponent<AttackBuildingEffectCtrl>()!.SetScale(target.Size.x, target.Size.y);
        }
        SoundAttack(goal);
    }

    /// <summary>The box vanishes before the battle has confirmed it.</summary>
    public static void SendBonusBoxTake(ClientBonusBox box)
    {
        // Capture and animation come before the order, which is what makes the answer immediate.
        box.Capture(false);
        PlayEventObjectTakeAnimation(box, box.Model, true);
        AICommandHelper.SendBonusBoxTake(box);
    }

    /// <param name="isBox">False for a check point.</param>
    public static void PlayEventObjectTakeAnimation(ClientEntity entity, ClientEventObjectModelType model, bool isBox)
    {
        // Two effects for one event: an animation where the object stands, which removes itself,
        // and one across the whole screen.
        AnimationHelper.CreateSelfDestroyableAnimation(entity, entity.TransformCache.Position, Quaternion.Identity, GetBoxModelPrefab(model, isBox));
        GUI2D.FullScreenEventObjectEffector.Show(model);
    }

    public static void OnShortTapBegan(Gesture gesture)
    {
        // The second tap turns the pair into an assault, so the denial still pending from the
        // first tap must not be heard.
        if (ForcedMoveDisable && gesture.TapCount == 2)
            AudioHelper.StopSound(AudioFile.BattleGUI.ItemActionDenied);
    }

    public static void OnReselectionUnitsChanged(IReadOnlyList<ClientUnit> units) => Voices.TryPlaySelectVoiceToSelectedUnits();

    /// <summary>
    /// The order of the cases matters: Default for a box is caught first, while Default for a check
    /// point falls through to the range below. The range goes by number, so a member added between
    /// Default and BoxBig gets the box effect. Models not listed throw.
    /// </summary>
    private static SceneObject GetBoxModelPrefab(ClientEventObjectModelType model, bool isBox) => model switch
    {
        ClientEventObjectModelType.Default when isBox => Prefabs.ContainerColllect,
        >= ClientEventObjectModelType.Default and <= ClientEventObjectModelType.BoxBig or ClientEventObjectModelType.SignalRocket => Prefabs.BoxColllect,
        ClientEventObjectModelType.PumpkinGood => Prefabs.PumpkinGoodColllect,
        ClientEventObjectModelType.PumpkinBad => Prefabs.PumpkinBadColllect,
        ClientEventObjectModelType.Tree => Prefabs.TreeColllect,
        _ => throw new ArgumentException($"Invalid model type '{model}'"),
    };

    private static void SoundAttack(Vector3 goal)
    {
        // The voice goes by the touched point, for units and buildings alike.
        Voices.TryPlayAttackVoiceToSelectedUnits(goal);
        Play(AudioFile.BattleGUI.ItemIntAttack);
    }
}
