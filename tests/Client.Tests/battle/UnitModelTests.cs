/*
 * Checks unit models on a headless engine: their weapons, aiming, clips, component events, entity
 * references and jumps. Most tests clone a template, let simulated frames pass with `Pass`, and
 * then look at the state. `Show` supplies the unit for the tests of weapons and clips. The host is
 * created anew for each test and disposed after it.
 */
using System.Numerics;
using com.stonecrow.common.logging;
using com.stonecrow.common.pool;
using com.stonecrow.common.utils;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.scenes.battle.entities;
using com.stonecrow.vyr.scenes.battle.entities.components;
using com.stonecrow.vyr.scenes.battle.entities.eventSystems;
using com.stonecrow.vyr.scenes.battle.logicservice.commands;
using com.stonecrow.vyr.tools.unittest;
using Engine;

namespace Client.Tests.battle;

[Collection("engine")]
public sealed class UnitModelTests : IDisposable
{
    private readonly EngineHost host = EngineHost.Headless();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Every_model_carries_the_weapons_of_its_record()
    {
        // Weapons are numbered across all states: two in the first and one in the second must give
        // 0, 1, 2, in the order of the components. Types whose model does not load are passed
        // over.
        var unfit = BattleContent.Load(BattleContent.FindFolder()).Types.Units.Values.Where(type =>
            Assets.Load<SceneObject>(type.ModelName).IsAlive(out var model) &&
            !model.GetComponents<ClientUnitWeapon>().Select(weapon => (int)weapon.Index).SequenceEqual(Enumerable.Range(0, type.States.Sum(state => state.Weapons?.Count ?? 0))));
        Assert.Empty(unfit.Select(type => type.ModelName));
    }

    [Theory]
    [InlineData(4, 3, 0)]
    [InlineData(0, 3, 4)]
    [InlineData(-3, 0.35f, -3)]
    public void Turret_and_barrel_come_to_rest_on_the_target(float x, float y, float z)
    {
        var weapon = Show("conf_light_tank").Weapons[0]!;
        var target = new Vector3(x, y, z);
        weapon.Angle = GUIUnitTestTool.DirectionTo(target);
        weapon.Targeting(new ClientEmptyTarget(target));
        Pass(1);
        var muzzle = weapon.GetNextMuzzle()!;
        // Three frames in a row must be on target, so a barrel that merely swings past it fails.
        for (var frame = 0; frame < 3; frame++, host.Step())
            Assert.InRange(MathEx.Angle(muzzle.Orientation, target - muzzle.Position), 0, 2);
    }

    [Fact]
    public void Muzzles_take_turns_and_every_shot_begins_at_the_first()
    {
        var tank = Show("conf_heavy_tank");
        var weapon = (ClientUnitWeapon)tank.Weapons[0]!;
        Assert.Equal([weapon.Muzzles[0], weapon.Muzzles[1], weapon.Muzzles[0]], [weapon.GetNextMuzzle(), weapon.GetNextMuzzle(), weapon.GetNextMuzzle()]);
        // After three calls the second muzzle would be next, so getting the first one below shows
        // that the shot has reset the order.
        tank.Animation.PlayShoot(0);
        Assert.Null(weapon.CurrentMuzzle);
        Assert.Same(weapon.Muzzles[0], weapon.GetNextMuzzle());
    }

    [Fact]
    public void A_queued_clip_outlasts_a_shot_but_not_another_motion()
    {
        var clips = Show("conf_siege_gun").Animation;
        // The shot comes while "specialIdle1" is still queued, and that clip must play once the
        // shot is over. `PlayMove` below must drop what `PlaySpecialFrom` has queued.
        clips.PlaySpecialTo();
        clips.PlayShoot(0);
        Pass(3.5f);
        Assert.Equal("specialIdle1", clips.GetPlayedAnimations(false));
        clips.PlaySpecialFrom();
        clips.PlayMove();
        Pass(3);
        Assert.Equal("move", clips.GetPlayedAnimations(false));
    }

    [Theory]
    [InlineData("conf_siege_gun", "move", "move")]
    [InlineData("conf_siege_gun", null, "specialIdle1")]
    [InlineData("conf_rifleman", null, "idle1")]
    public void A_model_on_display_plays_what_its_row_names_or_else_what_it_does_best(string model, string? named, string last)
    {
        var shown = SceneObject.Clone(Templates.Find(model)!).AddComponent<ShowUnitAnimable>();
        shown.PlayAnimation(new() { animation = named });
        Pass(0.5f);
        // A named clip plays from the start. Without a name another clip comes first, and the
        // resting one only follows later.
        Assert.Equal(named == null, shown.Animation.GetPlayedAnimations(false) != last);
        Pass(10);
        Assert.Equal(last, shown.Animation.GetPlayedAnimations(false));
    }

    [Fact]
    public void A_failing_component_keeps_no_event_from_the_others()
    {
        var model = SceneObject.Clone(Templates.Find("conf_gunboat")!);
        var executor = ComponentEventExecutor<IUnitComponent>.Create(model.Transform, new ListParameterPool<SceneComponent>(0, 0, 0), 10);
        using var log = new LogCapture();
        var heard = 0;
        Assert.True(executor.Execute<ClientUnitWeapon>(weapon =>
        {
            heard++;
            // Removing a component while the executor runs throws. The error is logged for each of
            // the two weapons, the second is still called, and `Execute` returns true.
            executor.Remove(weapon);
        }));
        Assert.Equal(2, heard);
        Assert.Equal(2, log.Entries.Count(entry => entry.Level == DebugLevel.Error && entry.Message.Contains("executor is busy")));
        Assert.Equal(TripleBoolean.True, executor.Test<ClientUnitWeapon>(weapon => weapon.Index == 1));
        // No component of this type exists on the model, which gives `None` and not `False`.
        Assert.Equal(TripleBoolean.None, executor.Test<IUnitJumpingEngine>(_ => true));
        executor.Dispose();
        Assert.Throws<ObjectDisposedException>(executor.Dispose);
    }

    [Fact]
    public void A_reference_ends_with_the_life_that_it_was_made_in()
    {
        var entity = new SceneObject("entity").AddComponent<ClientEntity>();
        entity.Id = 7;
        var reference = entity.EntityReference;
        Assert.Same(entity, reference.Entity);
        entity.Destroy();
        Assert.Throws<ObjectDisposedException>(() => entity.EntityReference);
        // A new id begins another life of the same object. The old reference must not find it, so
        // comparing objects would not be enough.
        entity.Id = 8;
        Assert.False(reference.TryGetEntity(out _));
    }

    /// <summary>
    /// The height rises to 18 for steps 4 to 6, falls as it rose, and is 0 at the last step.
    /// </summary>
    [Fact]
    public void A_jump_is_an_arc() =>
        Assert.Equal([6, 11, 15, 18, 18, 18, 15, 11, 6, 0], Enumerable.Range(1, 10).Select(step => LCUnitJump.HeightAt(step, 10)));

    private static TestRotableUnit Show(string model) => SceneObject.Clone(Templates.Find(model)!).AddComponent<TestRotableUnit>();

    /// <summary>
    /// Counts sixty frames to a second: 3.5 seconds are 210 steps.
    /// </summary>
    private void Pass(float seconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
            host.Step();
    }
}
