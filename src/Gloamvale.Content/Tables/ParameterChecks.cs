/*
 * Compares the numbers of skills and enemy strategies with the parameters that the TakesAttribute
 * on their enum member declares. Run gathers the rows and their numbers, and Check first tests how
 * many there are, then each one by its parameter's type.
 */
using System.Reflection;
using Pelvane.Gloamvale;

namespace Gloamvale.Content.Tables;

/// <summary>Finds skills and strategies that lack their numbers or name rows that aren't there.</summary>
internal sealed class ParameterChecks(MasterRepository masters, IReadOnlyDictionary<object, Place> places, Mistakes mistakes)
{
    public void Run()
    {
        foreach (var skill in places.Keys.OfType<Skill>())
        {
            Check(skill, "values", skill.Id, skill.Values ?? []);
        }

        foreach (var enemy in masters.Enemys)
        {
            Check(enemy, "strategy_id", enemy.StrategyId, [enemy.StrategyValue1, enemy.StrategyValue2, .. enemy.StrategyRestValues ?? []]);
        }
    }

    private void Check<T>(object row, string key, T rule, int[] values)
        where T : struct, Enum
    {
        // The attribute sits on the enum member's field, so the value must have a name. A member
        // without it is held to the defaults of a new TakesAttribute.
        var takes = typeof(T).GetField(rule.ToString())!.GetCustomAttribute<TakesAttribute>() ?? new TakesAttribute();
        var (parameters, repeating) = (takes.Parameters, takes.Repeating);
        // Strategies always have two numbers, used or not.
        var surplus = values.Length - Math.Max(parameters.Length, rule is StrategyType ? 2 : 0);
        // With three parameters of which the last two repeat, 5 or 7 numbers fit and 6 don't.
        // After a wrong count no number can be matched to its parameter, so the check ends here.
        if (surplus < 0 || (repeating > 0 ? surplus % repeating : surplus) != 0)
        {
            Add($"{rule} takes {(parameters.Length > 0 ? string.Join(", ", parameters) : "no numbers")}{(repeating > 0 ? " and so on" : "")}");
            return;
        }

        for (var i = 0; i < values.Length && parameters.Length > 0; i++)
        {
            // Past the end the last parameters come round again: with A, B, C and two repeating,
            // the fourth number is a B, the fifth a C, the sixth a B. A strategy's unused second
            // number becomes Nothing.
            var parameter = i < parameters.Length ? parameters[i] : repeating > 0 ? parameters[^(repeating - (i - parameters.Length) % repeating)] : ParameterType.Nothing;
            // Least has to be followed by its most in the parameter list, since its arm reads the
            // next number.
            var problem = parameter switch
            {
                ParameterType.EnemyMasterId when masters.GetEnemy(values[i]) is null => $"Enemy has no row {values[i]}",
                ParameterType.ItemMasterId when masters.GetItem(values[i]) is null => $"Item has no row {values[i]}",
                ParameterType.Turns when values[i] < 1 => "it would do nothing without at least one turn",
                ParameterType.Least when values[i] > values[i + 1] => $"the least, {values[i]}, is more than the most, {values[i + 1]}",
                _ when values[i] < 0 => $"{values[i]} is below 0",
                _ => null,
            };
            if (problem is not null)
            {
                Add($"number {i + 1} of {rule}: {problem}");
            }
        }

        void Add(string message) => mistakes.Add(places[row], key, message);
    }
}
