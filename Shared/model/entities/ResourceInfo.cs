/*
 * Identifies a resource by filename, checksum string and zipped flag.
 */
namespace com.stonecrow.vyr.entities;

public partial class ResourceInfo : StoneCrowSerializable
{
    public string Crc { get; set; }
    public string Filename { get; set; }
    public bool Zipped { get; set; }
}
