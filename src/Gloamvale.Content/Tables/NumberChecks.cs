/*
 * Looks by reflection at each int field of the records in places. A number below 0 is a mistake
 * unless its key is exempt, and so is a lower limit above the upper limit that its key leads to.
 */
using GeneratedCommon.Reflection;

namespace Gloamvale.Content.Tables;

/// <summary>Finds numbers that can't be meant, in the rows of every table.</summary>
internal sealed class NumberChecks(IReadOnlyDictionary<object, Place> places, Mistakes mistakes)
{
    public void Run()
    {
        foreach (var (record, place) in places)
        {
            // Places also holds texts, which have no fields to look into.
            if (TypeRepository.Get(record.GetType()) is not ComplexTypeInfo info)
            {
                continue;
            }

            var accessor = info.GetAccessor(record)!;
            foreach (var field in info.Fields)
            {
                if (accessor.Get(field.Index) is not int number)
                {
                    continue;
                }

                if (number < 0 && !IsCorrection(field.Key))
                {
                    mistakes.Add(place, field.Key, $"{number} is below 0");
                }

                // A key without the word "min" leads back to its own field, and no number is more
                // than itself, so nothing is noted.
                if (info.GetField(GetUpperKey(field.Key)) is { } upper && accessor.Get(upper.Index) is int most && number > most)
                {
                    mistakes.Add(place, field.Key, $"{number} is more than {upper.Key}, which is {most}");
                }
            }
        }
    }

    /// <summary>Corrections also make things worse.</summary>
    private static bool IsCorrection(string key) => key is "value" or "equipment_correction_value_lower_limit";

    /// <summary>
    /// Only whole words between underscores change: "min_level" gives "max_level", but
    /// "minimum_level" stays.
    /// </summary>
    private static string GetUpperKey(string key) => string.Join('_', key.Split('_').Select(word => word == "min" ? "max" : word));
}
