namespace Engine;

public sealed class UIDropDown : SceneComponent
{
    public List<string> Items { get; set; } = [];
    public string Value { get; set; } = "";
    public bool IsOpen => throw new NotImplementedException();
    public Action? Changed { get; set; }
    public Action? Opened { get; set; }
    public Action? Closed { get; set; }

    public void Open() => throw new NotImplementedException();

    public void Close() => throw new NotImplementedException();
}
