/*
 * Checks what the program learns from and asks of the device: opening addresses, describing the
 * machine, and changes of the window size. A refused address is recognised by the line it leaves
 * in the log.
 */
namespace Engine.Tests;

public sealed class DeviceTests
{
    [Theory]
    [InlineData("https://example.org/a b", true)]
    [InlineData("mailto:a@example.org", true)]
    [InlineData("file:///bin/sh", false)]
    [InlineData("/bin/sh", false)]
    [InlineData("game:run", false)]
    public void Only_web_addresses_are_opened(string url, bool isOpened)
    {
        using var host = EngineHost.Headless();
        var warnings = new List<string>();
        EngineLog.Written = (_, text, _) => warnings.Add(text);
        DeviceInfo.OpenUrl(url);
        Assert.Equal(isOpened, warnings.Count == 0);
    }

    [Fact]
    public void The_device_is_described()
    {
        using var host = EngineHost.Headless();
        Assert.All([DeviceInfo.Model, DeviceInfo.Processor, DeviceInfo.Id], text => Assert.NotEqual("", text));
        Assert.True(DeviceInfo.MemoryMb > 100);
    }

    [Fact]
    public void Whoever_changes_the_interface_with_the_window_is_heard()
    {
        using var host = EngineHost.Headless();
        int resized = 0;
        // UIRoot.NotifyResized calls this handler again. The count stops it from going round
        // forever, and the expected 2 is one call for the window and one for the interface.
        Display.Resized = () =>
        {
            if (++resized == 1)
                UIRoot.NotifyResized();
        };
        host.Resize(800, 600);
        for (int frame = 0; frame < 3; frame++)
            host.Step();
        Assert.Equal((800, 600, 2), (Display.Width, Display.Height, resized));
    }
}
