/*
 * Draws boxes with named shaders and materials and judges the whole picture together with the
 * host's error lines. Shaders have to change the picture against one taken before their boxes
 * exist; the listed UI materials have to leave it in a single colour. The error lines matter in
 * both tests, since a shader that fails could also leave a picture that looks right.
 */
namespace Engine.Tests;

public class ShaderTests
{
    [Theory]
    [InlineData("entity")]
    [InlineData("entity-clear")]
    [InlineData("model-show")]
    [InlineData("silhouette")]
    [InlineData("planar-shadow")]
    [InlineData("ground")]
    [InlineData("water")]
    [InlineData("fog")]
    [InlineData("plain")]
    [InlineData("particle")]
    [InlineData("widget")]
    [InlineData("blur")]
    public void Every_shader_compiles_in_all_variants_and_shows_something(string name)
    {
        using var scene = new DrawnScene(new(0, 3, -4), Vector3.Zero);
        scene.Sun.Shadows = LightShadows.Soft;
        DrawnScene.AddBox(new(0, -0.6f, 0), new(6, 0.1f, 6), new(0.4f, 0.6f, 0.3f)).CastsShadows = false;
        Texture2D without = scene.Take("none");
        // Eight boxes cover the combinations: without and with a texture, casting shadows for even
        // i, and with a water level for i of 2 and 3.
        foreach (Texture2D? texture in new[] { null, new Texture2D(1, 1, [new(255, 220, 200)]) })
            for (int i = 0; i < 4; i++)
            {
                MeshRenderer box = DrawnScene.AddBox(new(i - 1.5f, 0, texture == null ? 0 : 1.2f), new(0.8f), new(0.8f, 0.5f, 0.3f), name);
                box.CastsShadows = i % 2 == 0;
                box.Material!.MainTexture = texture;
                if (i > 1)
                    box.Material.SetFloat("_WaterLevel", -0.1f);
            }
        Texture2D picture = scene.Take(name);
        Assert.Empty(scene.Host.ErrorLines);
        // More than 500 of the 57600 pixels must differ from the picture that holds the floor
        // alone.
        Assert.True(picture.Pixels.Zip(without.Pixels).Count(pair => pair.First != pair.Second) > 500);
        Assert.DoesNotContain(new Color32(255, 0, 255), picture.Pixels);
    }

    [Theory]
    [InlineData("UI/Mat/UIEffectContainer")]
    [InlineData("UI/Mat/UIClearDepth")]
    [InlineData("UI/Mat/UIClearDepthFullScreen")]
    public void Some_materials_draw_nothing(string name)
    {
        using var scene = new DrawnScene(new(0, 3, -4), Vector3.Zero);
        MeshRenderer box = DrawnScene.AddBox(Vector3.Zero, Vector3.One, Color.White);
        box.SharedMaterial = new Material(Assets.Load<Material>(name)!);
        Assert.Single(scene.Take("nothing").Pixels.Distinct());
        Assert.Empty(scene.Host.ErrorLines);
    }
}
