/*
 * Draws one element, each equally likely; an empty array throws.
 */
namespace Gloamvale.Play.Tests.App.Monkeys;

internal static class RandomExtensions
{
    public static T Pick<T>(this Random random, T[] choices) => choices[random.Next(choices.Length)];
}
