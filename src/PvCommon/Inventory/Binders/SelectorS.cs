using PvCommon.Inventories;

namespace PvCommon.ComponentModel.Inventories.Binders;

/// <summary>Lists the items themselves, by id.</summary>
internal sealed class SelectorS<TSource>() : SelectorST<TSource, TSource>(static (source, _) => source)
    where TSource : IIdentifiable;
