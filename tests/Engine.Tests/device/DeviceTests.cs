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
        host.Resize(800, 600);
        int resized = 0;
        Display.Resized = () => resized++;
        host.Step();
        Assert.Equal((800, 600, 1), (Display.Width, Display.Height, resized));
    }
}
