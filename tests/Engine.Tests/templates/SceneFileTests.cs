/*
 * Writes a small content folder, loads its scene through SceneLoader and checks after two frames
 * that camera, light and used template are there and running.
 */
using Engine;

namespace Engine.Tests;

public class SceneFileTests
{
    [Fact]
    public void A_scene_file_starts_with_all_that_it_holds()
    {
        string folder = System.IO.Directory.CreateTempSubdirectory().FullName;
        System.IO.File.WriteAllText(System.IO.Path.Combine(folder, "yard.view"), """
            scene yard
              camera eye fov=40 near=1 draws=world clear=depth pos=0,5,-9
              light sun_light sun power=0.6 shadows
              use crate first pos=1,0,0
            model crate
              mesh box
                box size=1,1,1
              clip hop 1 loop default
                pos.y 0:0 1:4
            """);
        // Gives "world" the number 3, from which draws=world becomes the mask 1 << 3.
        System.IO.File.WriteAllText(System.IO.Path.Combine(folder, "layers.txt"), "3 world");
        // The block ends the host before the folder is deleted below.
        using (var host = new EngineHost(new HeadlessPlatform(100, 100), folder))
        {
            SceneRequest request = SceneLoader.Load("scenes/yard.view");
            host.Step(0);
            host.Step(0.25f);
            Assert.Null(request.Error);
            // The model crate is a template and no root of the scene; only its use "first" is.
            Assert.Equal(["eye", "sun_light", "first"], SceneLoader.Roots.Select(root => root.Name));
            Camera eye = Camera.All[0];
            Assert.Equal((40, 1 << 3, CameraClear.Depth, -9), (eye.FieldOfView, eye.CullingMask, eye.Clear, eye.Transform.Position.Z));
            Assert.Equal(LightKind.Directional, SceneObject.FindFirst<Light>()!.Kind);
            // Placed at x 1, and a quarter of "hop" has lifted it by 0.25 * 4 = 1.
            Assert.Equal(new(1, 1, 0), SceneObject.Find("first")!.Transform.Position);
            Assert.Empty(host.ErrorLines);
        }
        System.IO.Directory.Delete(folder, true);
    }
}
