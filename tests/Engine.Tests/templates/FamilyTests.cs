/*
 * Checks that a template with "like" starts from another template's nodes, components and clips,
 * and that its own lines change or extend these.
 */
using Engine;

namespace Engine.Tests;

public class FamilyTests
{
    [Fact]
    public void A_template_adds_to_what_it_is_like()
    {
        using EngineHost host = EngineHost.Headless();
        SceneObject cart = Templates.Read("""
            model cart like=unit_vehicle
              + BoxCollider size=2,3,4
              group body
                mesh gun
                  use f1_gun pos=0,1,0 mirror
              clip move 2 loop
                body.pos.x 0:0 2:1
            """);
        SceneObject other = Templates.Find("unit_vehicle")!;
        var (own, inherited) = (cart.GetComponent<BoxCollider>()!, other.GetComponent<BoxCollider>()!);
        // Only the size is written above, so the centre has to come from unit_vehicle.
        Assert.Equal((new Vector3(2, 3, 4), inherited.Center), (own.Size, own.Center));
        Assert.True(cart.Transform.Find("body/turret/barrel/muzzle") != null && cart.Transform.Find("body")!.ChildCount == 2);

        var (clips, others) = (cart.GetComponent<ClipPlayer>()!, other.GetComponent<ClipPlayer>()!);
        // The names must be equal on both sides: "move" replaces the inherited clip of that name
        // instead of standing beside it, and its length becomes 2.
        Assert.Equal(others.States.Select(state => state.Name).Order(), clips.States.Select(state => state.Name).Order());
        Assert.Equal((2, others["shoot1"]!.Length), (clips["move"]!.Length, clips["shoot1"]!.Length));

        Mesh gun = cart.GetComponentInChildren<MeshRenderer>()!.Mesh!, part = Templates.Find("f1_gun")!.GetComponentInChildren<MeshRenderer>()!.Mesh!;
        // "mirror" adds a reflected copy of the shapes, hence twice the triangles.
        Assert.Equal(part.Triangles.Length * 2, gun.Triangles.Length);
        Assert.Equal(1, gun.Bounds.Center.Y, 0.01f);
    }
}
