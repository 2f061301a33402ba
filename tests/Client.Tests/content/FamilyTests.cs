/*
 * Checks how a template written as text builds on stored ones, either by placing them inside
 * itself with "use" or by extending one with "like". Each test starts a headless engine, reads its
 * text and compares the outcome with the stored template or with a second use of it.
 */
using System.Numerics;
using Engine;

namespace Client.Tests.content;

[Collection("engine")]
public sealed class FamilyTests
{
    public FamilyTests() => System.Reflection.Assembly.Load("Client");

    [Fact]
    public void Another_template_stands_in_place_with_attributes_of_its_own()
    {
        using var host = EngineHost.Headless();
        var root = Templates.Read("""
            model root layer=units
              use conf_medium_tank tank pos=1,0,3 off layer=buildings
                group flag
              use conf_medium_tank
            """);
        Transform tank = root.Transform.Find("tank")!, other = root.Transform.Find("conf_medium_tank")!;
        // The first use overrides name, position, activity and layer (18); the second gives none
        // of these, so it bears the template's name and lies on layer 17 down to its hull.
        Assert.Equal((new Vector3(1, 0, 3), false, 18), (tank.LocalPosition, tank.SceneObject.ActiveSelf, tank.SceneObject.Layer));
        Assert.Equal((17, 17), (other.SceneObject.Layer, other.Find("body/hull")!.SceneObject.Layer));
        Assert.NotNull(tank.Find("flag"));
        // Both uses must share one mesh object, not hold equal copies.
        Assert.Same(tank.Find("body/hull")!.GetComponent<MeshRenderer>()!.Mesh, other.Find("body/hull")!.GetComponent<MeshRenderer>()!.Mesh);
    }

    [Fact]
    public void A_template_adds_to_what_it_is_like()
    {
        using var host = EngineHost.Headless();
        var cart = Templates.Read("""
            model cart like=unit_vehicle
              + BoxCollider size=2,3,4
              group body
                mesh gun
                  use f1_gun pos=0,1,0 mirror
              clip move 2 loop
                body.pos.x 0:0 2:1
            """);
        var other = Templates.Find("unit_vehicle")!;
        var (own, inherited) = (cart.GetComponent<BoxCollider>()!, other.GetComponent<BoxCollider>()!);
        // Only the size is given, so the centre must still be the inherited one.
        Assert.Equal((new Vector3(2, 3, 4), inherited.Center), (own.Size, own.Center));
        Assert.True(cart.Transform.Find("body/turret/barrel/muzzle") != null && cart.Transform.Find("body")!.ChildCount == 2);

        var (clips, others) = (cart.GetComponent<ClipPlayer>()!, other.GetComponent<ClipPlayer>()!);
        Assert.Equal(others.States.Select(state => state.Name).Order(), clips.States.Select(state => state.Name).Order());
        // The new "move" replaces the inherited clip of that name, so the set of names is
        // unchanged and "shoot1" keeps its length.
        Assert.Equal((2, others["shoot1"]!.Length), (clips["move"]!.Length, clips["shoot1"]!.Length));

        Mesh gun = cart.GetComponentInChildren<MeshRenderer>()!.Mesh!, part = Templates.Find("f1_gun")!.GetComponentInChildren<MeshRenderer>()!.Mesh!;
        // "mirror" adds a reflected copy of the part, which doubles its triangles.
        Assert.Equal(part.Triangles.Length * 2, gun.Triangles.Length);
        Assert.Equal(1, gun.Bounds.Center.Y, 0.01f);
    }
}
