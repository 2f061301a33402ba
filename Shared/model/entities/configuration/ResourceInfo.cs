namespace com.stonecrow.vyr.entities;

/// <summary>A file that the client downloads and caches.</summary>
public partial class ResourceInfo : PlainRecord
{
    public ResourceInfo()
    {
    }

    public ResourceInfo(string filename, bool zipped)
    {
        Filename = filename;
        Zipped = zipped;
    }

    public ResourceInfo(string filename, bool zipped, string crc)
    {
        Filename = filename;
        Zipped = zipped;
        Crc = crc;
    }

    public string Filename { get; set; }
    public bool Zipped { get; set; }
    public string Crc { get; set; }

    /// <summary>Whether both name the same file with the same content, compressed or not.</summary>
    public bool Equals(ResourceInfo other) => other != null && other.Filename == Filename && other.Crc == Crc;
}
