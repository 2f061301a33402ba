namespace Engine.Tests;

public class DrawingTests
{
    [Fact]
    public void Right_up_and_far_are_where_a_left_handed_world_has_them()
    {
        using var scene = new DrawnScene(new(0, 6, -8), Vector3.Zero);
        DrawnScene.AddBox(Vector3.Zero, new(4, 0.2f, 4), Color.White);
        DrawnScene.AddBox(new(1.7f, 0.4f, 1.7f), new(0.6f), Color.Red);
        DrawnScene.AddBox(new(-1.7f, 0.4f, 1.7f), new(0.6f), Color.Green);
        Texture2D picture = scene.Take("left-handed");
        Vector3 right = scene.Camera.WorldToScreen(new(1.7f, 0.7f, 1.7f)), left = scene.Camera.WorldToScreen(new(-1.7f, 0.7f, 1.7f));
        Assert.True(right.X > left.X && right.Y > DrawnScene.Height / 2);
        Assert.True(picture.At(right.X, right.Y) is { R: > 100, G: < 20 });
        Assert.True(picture.At(left.X, left.Y) is { G: > 100, R: < 20 });
        Assert.Equal(new Color32(0, 0, 255), picture.At(5, 5));
    }
}
