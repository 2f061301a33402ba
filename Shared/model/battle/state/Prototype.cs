namespace com.stonecrow.vyr.entities;

public abstract partial class Prototype : Entity
{
}
