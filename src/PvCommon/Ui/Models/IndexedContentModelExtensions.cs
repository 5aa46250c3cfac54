namespace PvCommon.ComponentModel;

public static class IndexedContentModelExtensions
{
    /// <summary>Numbers the models in their order.</summary>
    public static T[] ToIndexedArray<T>(this IEnumerable<T> models)
        where T : IIndexedContentModel
    {
        var array = models.ToArray();
        for (var i = 0; i < array.Length; i++)
        {
            array[i].Index = i;
        }

        return array;
    }
}
