using System.Collections;

namespace GeneratedCommon.Data;

/// <summary>A collection whose content can be replaced by code that doesn't know its item type.</summary>
public interface IRangeCollection
{
    void Reset(IEnumerable list);
}
