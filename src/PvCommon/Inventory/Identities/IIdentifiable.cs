namespace PvCommon.Inventories;

/// <summary>Something that an inventory can hold.</summary>
public interface IIdentifiable
{
    Identity Id { get; }
}
